namespace Fenholt.Story;

/// <summary>One goal of the story. It is created for each level, so that its state is not kept from day to day.</summary>
/// <param name="name">The name in statistics.</param>
public sealed class QuestConfiguration(string name, Phrase description)
{
    ConversationLine[]? _reminder;

    public string Name => name;

    /// <summary>Shown on the screen until the quest is done.</summary>
    public Phrase QuestDescription => OtherDescription() ?? description;

    /// <summary>Returns another text if the player can do it in another way, or null.</summary>
    public Func<Phrase?> OtherDescription { get; set; } = static () => null;

    /// <summary>The lines with which it is given. If it is obvious, they only name the task.</summary>
    public ConversationLine[] ConversationLines { get => IsObvious() ? _reminder ??= [new(QuestDescription)] : field; init; } = [];

    /// <summary>Whether the player needs no explanation.</summary>
    public Func<bool> IsObvious { get; set; } = static () => false;
    public MajorDialogueBox.Speaker Speaker { get; init; }

    /// <summary>Seconds between the previous quest and this one.</summary>
    public float DelayExecutionToNextQuest { get; init; }
    public QuestState State { get; private set; }

    public void SetState(QuestState state) => State = state;
}
