namespace Fenholt.Story;

/// <summary>Shows groups of clips in a fixed order, one for each suitable moment of the level.</summary>
public sealed class TutorialVideosBinder : Component
{
    const string SaidKey = "Said_Before_Clip";

    public List<VideoTutorial[]> _tutorials = [];

    /// <summary>The group that is introduced by a conversation.</summary>
    public int groupWithDialogue = 7;
    public ConversationLine[] _lineForGrenade = [];

    /// <summary>Whether clips wait until no enemy is left. This is not possible in levels where enemies keep coming.</summary>
    public bool waitsForPeace = true;

    TutorialVideoController _tutController = null!;
    UserDataAccessService _data = null!;
    StoryTeller _story = null!;
    int _currentTutorialIndex;

    [Inject]
    void Construct(TutorialVideoController tutController, StoryTeller story, UserDataAccessService data) =>
        (_tutController, _story, _data) = (tutController, story, data);

    /// <summary>Shows the next group that the player has not seen yet.</summary>
    public void ShowTutorial()
    {
        while (_currentTutorialIndex < _tutorials.Count && !IsNew(_currentTutorialIndex)) _currentTutorialIndex++;
        if (_currentTutorialIndex < _tutorials.Count) ShowTutorial(_currentTutorialIndex++);
    }

    /// <summary>Shows a certain group.</summary>
    public void ShowTutorial(int group)
    {
        if (!IsNew(group)) return;
        if (group == groupWithDialogue && !_data.preferences.Has(SaidKey))
        {
            // The clip may have to wait for another day, but the conversation is not repeated.
            _data.preferences.SetInt(SaidKey, 1);
            _story.Tell(_lineForGrenade, then: Show, hasTime: true);
        }
        else Show();

        void Show()
        {
            if (waitsForPeace) _tutController.ShowSeveralTutorials(_tutorials[group]);
            else
                foreach (var clip in _tutorials[group].Where(_tutController.IsNew))
                    _tutController.ShowTutorial(clip);
        }
    }

    /// <summary>Marks a group as seen, because the player already knows how to do it.</summary>
    public void SetKnown(int group) => Array.ForEach(_tutorials[group], SetKnown);
    public void SetKnown(VideoTutorial clip) => _tutController.SetKnown(clip);

    bool IsNew(int group) => Array.Exists(_tutorials[group], _tutController.IsNew);
}
