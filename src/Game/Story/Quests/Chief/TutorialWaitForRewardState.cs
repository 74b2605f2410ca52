namespace Fenholt.Story;

/// <summary>After the last of the first quests, the elder tells where to get more and gives the next one at once.</summary>
public sealed class TutorialWaitForRewardState : WaitForRewardState
{
    public required ChiefInteractionBinder _chiefInteractionBinder;
    public ConversationLine[] _mainQuestTipLine = [];

    StoryTeller _story = null!;

    [Inject]
    void Construct(StoryTeller story) => _story = story;

    public override void RunOnStart()
    {
        base.RunOnStart();
        if (_questUtils.CurrentQuest is null)
            _story.Tell(_mainQuestTipLine, then: FinishTutorial, hasTime: true, isAsked: _chiefInteractionBinder.IsBeforeHero);
    }

    void FinishTutorial()
    {
        _chiefInteractionBinder.DisableTutorialQuest();
        _chiefInteractionBinder.StartVampireQuest();
    }
}
