namespace Fenholt.Story;

/// <summary>Hands out groups of clips in a fixed order, one for each moment of the level that asks.</summary>
public sealed class TutorialVideosBinder : Component
{
    const string SaidKey = "Said_Before_Clip";

    public List<VideoTutorial[]> _tutorials = [];

    /// <summary>The group before which somebody has to say something.</summary>
    public int groupWithDialogue = 7;
    public ConversationLine[] _lineForGrenade = [];

    /// <summary>Until no enemy is left; where they keep coming, nobody would ever learn anything.</summary>
    public bool waitsForPeace = true;

    TutorialVideoController _tutController = null!;
    UserDataAccessService _data = null!;
    StoryTeller _story = null!;
    int _currentTutorialIndex;

    [Inject]
    void Construct(TutorialVideoController tutController, StoryTeller story, UserDataAccessService data) =>
        (_tutController, _story, _data) = (tutController, story, data);

    /// <summary>The next one that the player does not know yet, for whoever has a moment to spare.</summary>
    public void ShowTutorial()
    {
        while (_currentTutorialIndex < _tutorials.Count && !IsNew(_currentTutorialIndex)) _currentTutorialIndex++;
        if (_currentTutorialIndex < _tutorials.Count) ShowTutorial(_currentTutorialIndex++);
    }

    /// <summary>One whose moment has come.</summary>
    public void ShowTutorial(int group)
    {
        if (!IsNew(group)) return;
        if (group == groupWithDialogue && !_data.preferences.Has(SaidKey))
        {
            // The clip may have to wait for another day, but nobody says it twice.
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

    /// <summary>He need not be taught what he does already.</summary>
    public void SetKnown(int group) => Array.ForEach(_tutorials[group], SetKnown);
    public void SetKnown(VideoTutorial clip) => _tutController.SetKnown(clip);

    bool IsNew(int group) => Array.Exists(_tutorials[group], _tutController.IsNew);
}
