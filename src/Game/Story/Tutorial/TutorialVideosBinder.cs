namespace Fenholt.Story;

/// <summary>Hands out groups of clips in a fixed order, one for each moment of the level that asks.</summary>
public sealed class TutorialVideosBinder : Component
{
    public List<VideoTutorial[]> _tutorials = [];

    /// <summary>The group before which somebody has to say something.</summary>
    public int groupWithDialogue = 7;
    public ConversationLine[] _lineForGrenade = [];

    TutorialVideoController _tutController = null!;
    StoryTeller _story = null!;
    int _currentTutorialIndex;

    [Inject]
    void Construct(TutorialVideoController tutController, StoryTeller story) => (_tutController, _story) = (tutController, story);

    public void ShowTutorial()
    {
        if (_currentTutorialIndex >= _tutorials.Count) return;
        var group = _tutorials[_currentTutorialIndex];
        var isSpokenOf = _currentTutorialIndex++ == groupWithDialogue;
        if (Array.Exists(group, _tutController.IsNew)) _story.Tell(isSpokenOf ? _lineForGrenade : [], then: () => _tutController.ShowSeveralTutorials(group));
    }
}
