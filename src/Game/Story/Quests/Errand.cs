namespace Fenholt.Story;

/// <summary>A task that the elder can give.</summary>
public sealed record Errand(QuestConfiguration Quest, QuestDestination? Place)
{
    public Errand(QuestBinder binder, QuestDestination? place) : this(binder._quest, place) => Binder = binder;

    /// <summary>Knows whether the errand can be done. Null: it always can.</summary>
    public QuestBinder? Binder { get; }

    /// <summary>Whether it comes before all other errands, and can be repeated.</summary>
    public bool IsUrgent { get; init; }
}
