namespace Fenholt.Story;

/// <summary>One goal of the story. Each level has its own, so that nothing of yesterday's counts today.</summary>
/// <param name="name">By which it is known in statistics.</param>
public sealed class QuestConfiguration(string name, Phrase description)
{
    public string Name => name;

    /// <summary>Stands on the screen until it is done.</summary>
    public Phrase QuestDescription => OtherDescription() ?? description;

    /// <summary>For a player who can do it another way. None: as it was asked for.</summary>
    public Func<Phrase?> OtherDescription { get; set; } = static () => null;

    /// <summary>With these somebody asks for it.</summary>
    public ConversationLine[] ConversationLines { get; init; } = [];

    /// <summary>To whom nobody need explain it.</summary>
    public Func<bool> IsObvious { get; set; } = static () => false;
    public MajorDialogueBox.Speaker Speaker { get; init; }

    /// <summary>Seconds from the last quest to this one.</summary>
    public float DelayExecutionToNextQuest { get; init; }
    public QuestState State { get; private set; }

    public void SetState(QuestState state) => State = state;
}
