/*
 * Connects the currency icons, the level bar and the pig counter to the user's data. Construct
 * must have supplied the data service before Initialize runs, which looks up the icons, gives them
 * their currencies and then starts the views. The views reach back into this component:
 * UserResourcesView searches IconList for the counter to update. Follow and Leave tie the
 * visibility of the shared root object to a scene loader's events.
 */
namespace Fenholt.UI;

/// <summary>Shows coins, gems, pigs and the hero's level in all scenes.</summary>
public sealed class UserInterface : Component, IInitializable
{
    public required Canvas canvas;

    /// <summary>Contains everything that is shown and hidden together.</summary>
    public required SceneObject userInterface;
    public PigsCountDisplay Pigs { get; set; } = null!;
    public required UserResourcesView userResourcesView;
    public required UserLevelView userLevelView;

    UserDataAccessService _dataAccessService = null!;

    public bool criticalService { get; set; }
    public List<InterfaceIcon> IconList { get; init; } = [];
    public InterfaceIcon? Coins { get; private set; }
    public InterfaceIcon? Gems { get; private set; }

    [Inject]
    public void Construct(UserDataAccessService dataAccessor) => _dataAccessService = dataAccessor;

    /// <summary>
    /// An exception does not leave this method directly but comes back as a failed task, so the
    /// caller sees it only by awaiting or checking the result.
    /// </summary>
    public Task<OperationEndStatus> Initialize()
    {
        try
        {
            Coins = FindIconByType(ResourceType.Coins);
            Gems = FindIconByType(ResourceType.Gems);
            GetAndSetResourses();
            userResourcesView.Init(_dataAccessService);
            userLevelView.Init(this);
            Pigs.Init(_dataAccessService);
            return Task.FromResult(OperationEndStatus.Success);
        }
        catch (Exception error) { return Task.FromException<OperationEndStatus>(error); }
    }

    public void GetAndSetResourses()
    {
        // Tests each icon against both currencies. An icon that matches neither is not initialized
        // here.
        foreach (var icon in IconList)
            foreach (var currency in (string[])[DataStrings.Resources.coins, DataStrings.Resources.gems])
                if (icon.TypeEquals(currency))
                    icon.Init(_dataAccessService.resources.getResource(currency)!);
    }

    /// <summary>
    /// Returns the first match in list order, or null if there is none.
    /// </summary>
    public InterfaceIcon? FindIconByType(ResourceType type) => IconList.Find(icon => icon.Type == type);

    /// <summary>Shows the interface in all scenes from now on, except while one is loading.</summary>
    public void Follow(SceneLoaderService loader)
    {
        // Removing the handlers first makes a repeated call harmless; otherwise each event would
        // run them twice.
        Leave(loader);
        loader.OnSceneUnloaded += ActiveInterface;
        loader.OnSceneLoaded += DeactiveInterface;
    }

    public void Leave(SceneLoaderService loader)
    {
        loader.OnSceneUnloaded -= ActiveInterface;
        loader.OnSceneLoaded -= DeactiveInterface;
    }

    public void ActiveInterface()
    {
        userInterface.SetActive(true);
        EngineHelper.ColorLog("Interface was activated");
    }

    public void DeactiveInterface()
    {
        EngineHelper.ColorLog("Interface was deactivated");
        userInterface.SetActive(false);
    }

    // Each scene has its own camera.
    protected override void OnLateFrame()
    {
        // The camera is replaced only once the old one is gone, so a living camera that was set
        // elsewhere stays.
        if (!canvas.WorldCamera.Alive()) canvas.WorldCamera = World.Drawing.Camera;
    }
}
