namespace Fenholt.UI;

/// <summary>The main menu. It leads to the map or, the first time, to the first level.</summary>
public sealed class MainMenuVeiw : Component
{
    const float SecondsOfFarewell = 1;

    public string metaSceneId = "MetaScene";
    public string gameplaySceneID = "SceneForDemo_NewGraphic";
    public required Button play;
    public required Button settings;

    /// <summary>Hidden while the settings are open.</summary>
    public required SceneObject sideButtons;

    SettingsUI _settingsUI = null!;
    UserInterface _userInterface = null!;
    SceneLoaderService _sceneLoaderService = null!;
    UserDataAccessService _dataAccessServc = null!;
    bool _isLeaving;

    [Inject]
    public void Construct(SettingsUI settingsUI, UserInterface userInterface, SceneLoaderService sceneLoaderService, UserDataAccessService dataAccessServc) =>
        (_settingsUI, _userInterface, _sceneLoaderService, _dataAccessServc) = (settingsUI, userInterface, sceneLoaderService, dataAccessServc);

    public void ActiveMain() => sideButtons.SetActive(true);

    /// <summary>Works only once, because the menu stays open for a moment and the first level counts as played by then.</summary>
    public void PlayButtonClicked()
    {
        if (_isLeaving) return;
        _isLeaving = true;
        var scene = _dataAccessServc.dataAccessor.initialized ? metaSceneId : gameplaySceneID;
        if (scene == gameplaySceneID) PrepareFirstLevel();
        AnalyticsEvents.NewGame();
        World.Scenes.Find<PlayTimeManager>()?.IncrementGameSession();
        _sceneLoaderService.LoadScene(scene, withtransition: true, withDelay: true, SecondsOfFarewell);
        _userInterface.Follow(_sceneLoaderService);
    }

    protected override void OnFirstRun()
    {
        World.Time.ReleaseSceneHolds();
        // The player may have returned from another scene.
        _userInterface.Leave(_sceneLoaderService);
        if (_userInterface.userInterface.Active) _userInterface.DeactiveInterface();
        _settingsUI.OnCloseSettings += ActiveMain;
        play.onClick.AddListener(PlayButtonClicked);
        settings.onClick.AddListener(_settingsUI.ActiveSettings);
    }

    protected override void OnDisabled() => _settingsUI.OnCloseSettings -= ActiveMain;

    void PrepareFirstLevel()
    {
        _dataAccessServc.PrepareSetTry(_dataAccessServc.progress.current_active_map, DataStrings.Levels.genSetIdByNum(1));
        _dataAccessServc.dataAccessor.SetInitTrue();
    }
}
