namespace Fenholt.Units;

/// <summary>An input state that reads keys itself.</summary>
public interface IHearsKeys
{
    /// <summary>Called once a frame, for the current state only, so that no press is handled twice.</summary>
    void Hear(PlayerControls keys);
}

/// <summary>Reads the keys for the current input state. In play they sprint, use, throw grenades, open menu and inventory, and answer dialogues.</summary>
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

    /// <summary>Whether a lesson is shown. It takes the keys, and no window opens until it ends.</summary>
    public bool IsTaught => lesson is { ActiveInHierarchy: true };

    /// <summary>False while he drives a stake in, or goes through a door.</summary>
    bool HasFreeHands => playerMovement.Enabled;

    bool IsInPlay => stateManager.CurrentState == gameplayState && !World.Time.IsPaused;

    /// <summary>Whether the hero has no time to read. Below ground enemies are always near, so only a vampire that lies at his feet counts there.</summary>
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

    /// <returns>False if no member of the squad can work there.</returns>
    public bool SendTo(InteractionZone place)
    {
        if (!IsInPlay || !gameplayState.recruitmentSystem.SendTo(place)) return false;
        playerAnimationController.Order();
        return true;
    }

    /// <summary>Opens the pause menu from any state, also during a lesson.</summary>
    public void Pause() => stateManager.SwitchState(menuState);

    protected override void OnCreated() => Object.Scene!.Ended += InputEvents.Reset;

    protected override void OnLateFrame()
    {
        _isUsed = _controls.Use.Pressed | UseKey.TakeClick();
        var state = stateManager.CurrentState;
        if (state != gameplayState) StopSprint();
        // The key that has closed a window must not open the next one.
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
        // A dialogue may pause the game, and still has to be answered.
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
