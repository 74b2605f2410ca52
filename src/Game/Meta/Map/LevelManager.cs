namespace Fenholt.Meta;

/// <summary>Starts the next day from the map, or returns to the menu.</summary>
public sealed class LevelManager : Component
{
    public const string LevelScene = "SceneForDemo_NewGraphic";

    const int DayOfReview = 5;
    const int MillisecondsToReview = 1500;

    public string menuSceneID = "MobileMainMenu";
    public StartSetWindow startSetWindow = null!;
    public required MetaRedMoon moon;
    public required ReviewCreator reviewCreator;

    UserDataAccessService _dataAcessService = null!;
    SceneLoaderService _sceneLoader = null!;
    Container _container = null!;
    bool _skippedBefore;
    UserInterface _userUI = null!;

    /// <summary>The record in the user's document, which the level reads too.</summary>
    public SetTryProgressData currentSetTryDataObj { get; private set; } = null!;

    [Inject]
    public void Construct(UserDataAccessService dataAcessService, SceneLoaderService sceneLoader, Container container, UserInterface userUI) =>
        (_dataAcessService, _sceneLoader, _container, _userUI) = (dataAcessService, sceneLoader, container, userUI);

    public void Init()
    {
        var progress = _dataAcessService.progress;
        currentSetTryDataObj = _dataAcessService.PrepareSetTry(progress.current_active_map, progress.current_active_set);
        moon.SetDay(currentSetTryDataObj.day_num);
        if (currentSetTryDataObj.day_num == DayOfReview) World.Tasks.Forget(CreateReviewApp());
    }

    /// <param name="isNight">Whether the day is skipped and only its night is played.</param>
    public void OpenStartModal(bool isNight)
    {
        (_skippedBefore, currentSetTryDataObj.skip_day) = (currentSetTryDataObj.skip_day, isNight);
        startSetWindow.Open();
        startSetWindow.SetLevelData(currentSetTryDataObj);
    }

    /// <summary>Called when the player cancels.</summary>
    public void CloseStartModal()
    {
        currentSetTryDataObj.skip_day = _skippedBefore;
        startSetWindow.Close();
    }

    /// <summary>Starts the day in the morning, or continues a day that was left, without asking the player first.</summary>
    public void StartDay()
    {
        currentSetTryDataObj.skip_day = false;
        LoadChoosedLevel();
    }

    public void LoadChoosedLevel() => _sceneLoader.LoadScene(LevelScene, withtransition: true, withDelay: false, seconds: 0);

    public void ReturnToMenu() => _sceneLoader.LoadScene(menuSceneID, withtransition: true, withDelay: false, seconds: 0);

    protected override void OnFirstRun()
    {
        Init();
        _userUI.GetAndSetResourses();
    }

    async Task CreateReviewApp()
    {
        await World.Tasks.Delay(MillisecondsToReview, this);
        reviewCreator.CreateReview(_container);
    }
}
