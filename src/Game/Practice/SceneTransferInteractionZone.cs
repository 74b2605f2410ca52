/*
 * Offers the use key while the player is at the spot and, on use, swaps scene 3 for scene 1.
 * Enabling the component listens to the spot: OnEnter offers TransitScene, while OnExit or
 * disabling withdraws it. TransitScene then does the whole exit in a fixed order: it disables
 * itself, saves the inventory, halts the player, prepares the day and starts the loading.
 */
namespace Fenholt.Practice;

/// <summary>The exit from the practice field to a day in the real village.</summary>
public sealed class SceneTransferInteractionZone : Component
{
    const int _TUTORIAL_SCENE_ID = 3, _ACTION_SCENE_ID = 1;

    public required LightWeightSpotRange _spot;

    SaveLoadManager _saveLoadManager = null!;
    Player _player = null!;

    [Inject]
    void Construct(SaveLoadManager saveLoadManager, Player player) => (_saveLoadManager, _player) = (saveLoadManager, player);

    protected override void OnEnabled()
    {
        _spot.OnEnter += SubscribeInteract;
        _spot.OnExit += UnsubscribeInteract;
    }

    protected override void OnDisabled()
    {
        _spot.OnEnter -= SubscribeInteract;
        _spot.OnExit -= UnsubscribeInteract;
        // Once OnExit is no longer heard, an offer made on entry would stay open, so it is
        // withdrawn here as well.
        UnsubscribeInteract();
    }

    public void SubscribeInteract() => UseKey.Offer(this, TransitScene);
    public void UnsubscribeInteract() => UseKey.Withdraw(TransitScene);

    public void TransitScene()
    {
        // Comes first, so that OnDisabled takes back the offer and a second key press does not
        // start the exit again.
        Enabled = false;
        _saveLoadManager.SaveInventory();
        var input = _player.Object.GetBelow<PlayerInput>()!;
        input.Enabled = input.stateManager.Enabled = false;
        _player.movement.FullStop();
        PrepareDay(World);
        LoadingUtility.StartLoading(World, showMC: true, new LoadSceneOperation(_ACTION_SCENE_ID), new UnloadSceneOperation(_TUTORIAL_SCENE_ID));
        AnalyticsEvents.WentToNextLevel();
    }

    /// <summary>Prepares the day in the player's own village, which the field does not use.</summary>
    internal static void PrepareDay(World world)
    {
        // Without a registered UserDataAccessService there is no village to prepare, and the
        // caller simply goes on to the loading.
        if (world.Container.TryResolve<UserDataAccessService>() is not { } village) return;
        village.PrepareSetTry(village.progress.current_active_map, village.progress.current_active_set);
        village.dataAccessor.SetInitTrue();
        world.Container.Resolve<UserInterface>().Follow(world.Container.Resolve<SceneLoaderService>());
    }
}

/// <summary>Provides the manager that saves the inventory on the way out.</summary>
public sealed class SaveLoadManagerInstaller(SaveLoadManager manager) : Installer<SaveLoadManager>(manager);
