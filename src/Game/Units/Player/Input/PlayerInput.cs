namespace Fenholt.Units;

/// <summary>
/// Turns keys into what no input state listens for: the sprint, the windows of menu and inventory, the
/// grenade, and the events of use, quick bar and dialogue.
/// </summary>
public sealed class PlayerInput : Component
{
    const float LongPress = 0.5f;

    public StateManager stateManager = null!;
    public GameplayState gameplayState = null!;
    public MenuState menuState = null!;
    public InventoryState inventoryState = null!;
    public Movement playerMovement = null!;
    public PlayerAnimatorController playerAnimationController = null!;
    public ExpendableItem grenades = null!;

    PlayerControls _controls = null!;
    bool _wasPlaying;
    bool _holdIsTold;

    [Inject]
    void Construct(PlayerControls controls, UserDataAccessService userData)
    {
        _controls = controls;
        grenades.itemData = userData.progress.inventory.FindItemData(grenades.itemID);
    }

    /// <summary>Whoever fights for his life, or looks for a way out, is not reading.</summary>
    Action? Page => gameplayState._player is { EnemiesNear: false, InDungeon: false } ? InputEvents.OnPage : null;

    public void OpenMenu() => stateManager.SwitchState(menuState);
    public void OpenInventory() => stateManager.SwitchState(inventoryState);

    protected override void OnCreated() => Object.Scene!.Ended += InputEvents.Reset;

    // After all states have run, so that the key that closes a window does not open it again.
    protected override void OnLateFrame()
    {
        var isPlaying = stateManager.CurrentState == gameplayState;
        if (isPlaying && _wasPlaying) ReadKeys();
        else StopSprint();
        _wasPlaying = isPlaying;
        UseKey.ShowNearest(playerMovement.Position.X, isTaken: (Page ?? InputEvents.OnUse) is not null);
    }

    void ReadKeys()
    {
        // Who speaks to the player may stop the game and still has to be answered.
        if (_controls.SlideLeft.Pressed) InputEvents.OnSlideLeft?.Invoke();
        if (_controls.SlideRight.Pressed) InputEvents.OnSlideRight?.Invoke();
        if (World.Time.IsPaused) return;

        ReadSprint();
        ReadUse();
        if (_controls.InventoryUse.Pressed && !_controls.Use.Pressed) InputEvents.OnPage?.Invoke();
        if (_controls.PanelAction.Pressed) InputEvents.OnPanelAction?.Invoke();
        if (_controls.Button1.Pressed) InputEvents.OnButton1?.Invoke();
        if (_controls.Button2.Pressed) InputEvents.OnButton2?.Invoke();
        if (_controls.Button3.Pressed) InputEvents.OnButton3?.Invoke();
        if (_controls.Grenade.Pressed) UseGrenade();
        if (_controls.Menu.Pressed) OpenMenu();
        else if (_controls.Inventory.Pressed) OpenInventory();
    }

    void ReadSprint()
    {
        if (_controls.Sprint.Pressed)
        {
            playerMovement.Sprint();
            playerAnimationController.Sprinting(true);
        }
        else if (!_controls.Sprint.Hold)
        {
            StopSprint();
        }
    }

    void StopSprint()
    {
        playerMovement.UnSprint();
        playerAnimationController.Sprinting(false);
    }

    void ReadUse()
    {
        if (_controls.Use.Pressed)
        {
            _holdIsTold = false;
            (Page ?? InputEvents.OnUse ?? UseKey.Nearest(playerMovement.Position.X) ?? InputEvents.OnSpareUse)?.Invoke();
        }
        InputEvents.HoldInteract = _controls.Use.Hold;
        if (_holdIsTold || !_controls.Use.Hold || _controls.Use.HeldFor < LongPress) return;
        _holdIsTold = true;
        InputEvents.OnStartHold?.Invoke();
    }

    void UseGrenade()
    {
        if (grenades.Count <= 0) return;
        grenades.ChangeCount(-1);
        grenades.UseExpendable();
    }
}
