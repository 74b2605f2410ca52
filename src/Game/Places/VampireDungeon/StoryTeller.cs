namespace Fenholt.Places;

/// <summary>What the story has to say about the crypt, in the box for its conversations.</summary>
public sealed class StoryTeller(MajorDialogueBox box, DialogueInputSubscriber input, QuestSystem quests)
{
    readonly QuestCallBack _quests = new(quests);

    /// <summary>The player pages through it; the box closes behind the last line.</summary>
    public void Tell(ConversationLine[] lines)
    {
        input.SubscribeInput();
        Show(lines);
        box.DialogueController.AddCallBackOnConversationEnd(End);
    }

    /// <summary>Whoever speaks says when he is done.</summary>
    public void Show(ConversationLine[] lines)
    {
        box.DialogueController.SetConversationLines(lines);
        box.DialogueAppearer.TextBoxApear();
        box.DialogueController.StartDialogue();
    }

    public void Close() => box.DialogueAppearer.TextBoxDisapear();
    public void EndQuest(QuestConfiguration quest) => _quests.MarkAsDone(quest);

    void End()
    {
        box.DialogueController.RemoveCallBackOnConversationEnd(End);
        input.UnSubscribeInput();
        Close();
    }
}
