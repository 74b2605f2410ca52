namespace Fenholt.Story;

/// <summary>Something that the chief can ask for.</summary>
public sealed record Errand(QuestConfiguration Quest, QuestDestination? Place)
{
    public Errand(QuestBinder binder, QuestDestination? place) : this(binder._quest, place) => Binder = binder;

    /// <summary>Knows whether there is anything to do. None: there always is.</summary>
    public QuestBinder? Binder { get; }

    /// <summary>It comes before all else, and again whenever there is reason to.</summary>
    public bool IsUrgent { get; init; }
}
