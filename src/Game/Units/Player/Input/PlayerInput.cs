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

    public StateManager stateManager = null!;
    public GameplayState gameplayState = null!;
    public MenuState menuState = null!;
    public InventoryState inventoryState = null!;
    public Movement playerMovement = null!;
    public PlayerAnimatorController playerAnimationController = null!;
    public ExpendableItem grenades = null!;

    public SceneObject? lesson;

    PlayerControls _controls = null!;
    State? _heard;
    bool _holdIsTold, _isUsed;

    [Inject]
    void Construct(PlayerControls controls, UserDataAccessService userData)
    {
        _controls = controls;
        grenades.itemData = userData.progress.inventory.FindItemData(grenades.itemID);
    }

    /// <summary>The keys belong to a lesson that shows, and no window opens.</summary>
    public bool IsTaught => lesson is { ActiveInHierarchy: true };

    /// <summary>Not while he drives a stake in, or is on his way through a door.</summary>
    bool HasFreeHands => playerMovement.Enabled;

    bool IsInPlay => stateManager.CurrentState == gameplayState && !World.Time.IsPaused;

    /// <summary>He has no time to read. Below the ground there is always somebody, and only a vampire at his feet cannot wait.</summary>
    bool IsAttacked => gameplayState._player is { InDungeon: false, EnemiesNear: true } ||
        Object.Scene!.FindAll<Vampire>().Exists(static vampire => vampire.InteractionZone.DeadVampireInteractable.IsOffered);

    public void OpenMenu()
    {
        if (!IsTaught) Pause();
    }

    public void OpenInventory()
    {
        if (!IsTaught) stateManager.SwitchState(inventoryState);
    }

    public void Call()
    {
        if (IsInPlay) gameplayState.Recruit();
    }

    public void Send()
    {
        if (IsInPlay) gameplayState.GiveOrder();
    }

    /// <returns>False: nobody goes there.</returns>
    public bool SendTo(InteractionZone place)
    {
        if (!IsInPlay || !gameplayState.recruitmentSystem.SendTo(place)) return false;
        playerAnimationController.Order();
        return true;
    }

    /// <summary>Whatever the player was doing, he is away now.</summary>
    public void Pause() => stateManager.SwitchState(menuState);

    protected override void OnCreated() => Object.Scene!.Ended += InputEvents.Reset;

    protected override void OnLateFrame()
    {
        _isUsed = _controls.Use.Pressed | UseKey.TakeClick();
        var state = stateManager.CurrentState;
        if (state != gameplayState) StopSprint();
        // The key that has closed a window shall not open the next one.
        if (state == _heard)
        {
            if (state == gameplayState) ReadKeys();
            else (state as IHearsKeys)?.Hear(_controls);
        }
        _heard = state;
        UseKey.ShowNearest(playerMovement.Position.X, isAttacked: UseKey.IsTaken && IsAttacked, isBusy: !HasFreeHands);
    }

    void ReadKeys()
    {
        // Who speaks to the player may stop the game and still has to be answered.
        if (_controls.SlideLeft.Pressed) InputEvents.OnSlideLeft?.Invoke();
        if (_controls.SlideRight.Pressed) InputEvents.OnSlideRight?.Invoke();
        if (World.Time.IsPaused)
        {
            if (_isUsed) UseKey.TurnPage();
            return;
        }

        ReadSprint();
        ReadUse();
        if (_controls.InventoryUse.Pressed && !_controls.Use.Pressed) InputEvents.OnConfirm?.Invoke();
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
        if (_isUsed)
        {
            _holdIsTold = false;
            if (HasFreeHands) UseKey.Press(playerMovement.Position.X, IsAttacked);
            else UseKey.TurnPage();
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
