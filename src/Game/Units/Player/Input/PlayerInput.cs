namespace Fenholt.Units;

/// <summary>What the player is busy with, and which keys it wants.</summary>
public interface IHearsKeys
{
    /// <summary>Called once a frame. No press is told to two of them.</summary>
    void Hear(PlayerControls keys);
}

/// <summary>
/// Reads the keys for whatever the player is busy with. In play they sprint, use, throw, open the windows of menu and
/// inventory, and answer whoever speaks.
/// </summary>
public sealed class PlayerInput : Component
{
    const float LongPress = 0.5f;

    /// <summary>Seconds after the last page in which a press too many buys nothing.</summary>
    const double PressedOnceMore = 0.7;

    public StateManager stateManager = null!;
    public GameplayState gameplayState = null!;
    public MenuState menuState = null!;
    public InventoryState inventoryState = null!;
    public Movement playerMovement = null!;
    public PlayerAnimatorController playerAnimationController = null!;
    public ExpendableItem grenades = null!;

    PlayerControls _controls = null!;
    State? _heard;
    bool _holdIsTold;
    double _hasRead = double.NegativeInfinity;

    [Inject]
    void Construct(PlayerControls controls, UserDataAccessService userData)
    {
        _controls = controls;
        grenades.itemData = userData.progress.inventory.FindItemData(grenades.itemID);
    }

    /// <summary>Whoever fights for his life, or looks for a way out, is not reading.</summary>
    Action? Page => InputEvents.OnPage is { } page && gameplayState._player is { EnemiesNear: false } && !HasVampireToFinish ? page : null;

    /// <summary>Before it gets up again, nobody has time to read.</summary>
    bool HasVampireToFinish =>
        gameplayState._player.InDungeon && Object.Scene!.FindAll<Vampire>().Exists(static vampire => vampire.VampireState == VampireState.Lay);

    public void OpenMenu() => stateManager.SwitchState(menuState);
    public void OpenInventory() => stateManager.SwitchState(inventoryState);

    protected override void OnCreated() => Object.Scene!.Ended += InputEvents.Reset;

    protected override void OnLateFrame()
    {
        var state = stateManager.CurrentState;
        if (state != gameplayState) StopSprint();
        // The key that has closed a window shall not open the next one.
        if (state == _heard)
        {
            if (state == gameplayState) ReadKeys();
            else (state as IHearsKeys)?.Hear(_controls);
        }
        _heard = state;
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
            if (Page is { } page)
            {
                _hasRead = World.Time.Real;
                page();
            }
            else if (World.Time.Real - _hasRead > PressedOnceMore)
                (InputEvents.OnUse ?? UseKey.Nearest(playerMovement.Position.X) ?? InputEvents.OnSpareUse)?.Invoke();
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
