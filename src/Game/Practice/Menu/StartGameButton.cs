/*
 * Starts the game at once if the session holds a decision, and otherwise swaps the buttons for a
 * question form. The answers then call StartGame, which loads the tutorial scene whichever was
 * given.
 */
namespace Fenholt.Practice;

/// <summary>Leads to the practice field. Asks once whether the player wants lessons.</summary>
public sealed class StartGameButton : UIButton
{
    const int _ACTION_SCENE_ID = 1, _TUTORIAL_SCENE_ID = 3, _MENU_SCENE_ID = 0;

    public required SceneObject _tutorialForm, _allButtonsForm;

    UIButton[] _dependentButtons = [];

    public void ConnectDependentButtons(UIButton[] buttons) => _dependentButtons = buttons;

    public override void OnClick()
    {
        // Without a SessionPersistantInfo in the scenes the player counts as undecided, and the
        // form opens.
        if (World.Scenes.Find<SessionPersistantInfo>() is { DecisionMade: true })
        {
            StartGame();
            return;
        }
        _tutorialForm.SetActive(true);
        _allButtonsForm.SetActive(false);
    }

    public void StartGame() => GoTo(_TUTORIAL_SCENE_ID);
    public void StartGameWithoutFirstScene() => GoTo(_ACTION_SCENE_ID);

    void GoTo(int scene)
    {
        // Locks the buttons before the loading starts, so that a second click cannot start it
        // again.
        Disable();
        _dependentButtons.DisableButtons();
        AnalyticsEvents.NewGame();
        World.Scenes.Find<PlayTimeManager>()?.IncrementGameSession();
        if (scene == _ACTION_SCENE_ID) SceneTransferInteractionZone.PrepareDay(World);
        LoadingUtility.StartLoading(World, new LoadSceneOperation(scene), new UnloadSceneOperation(_MENU_SCENE_ID));
    }
}
