namespace Fenholt.Units;

/// <summary>The inventory is open, until a key or the window itself closes it.</summary>
public sealed class InventoryState : State
{
    public GameplayState gameplayState = null!;
    public DeathState _deathState = null!;
    public Player _player = null!;
    public QuestBinder? _inventoryQuestBinder;

    PlayerControls _controls = null!;
    bool _isClosed;

    [Inject]
    void Construct(PlayerControls controls) => _controls = controls;

    public override void RunOnStart()
    {
        _isClosed = false;
        InputEvents.OnInventoryClose += NoticeClose;
        InputEvents.OnInventoryOpen?.Invoke();
        AnalyticsEvents.InventoryOpened();
    }

    public override void RunOnExit()
    {
        InputEvents.OnInventoryClose -= NoticeClose;
        _inventoryQuestBinder?.CompleteBindedQuest();
    }

    public override State? RunCurrentState()
    {
        if (_player.Health <= 0) return _deathState;
        if (!_isClosed && (_controls.Menu.Pressed || _controls.Inventory.Pressed)) InputEvents.OnInventoryClose?.Invoke();
        if (_isClosed) return gameplayState;
        if (_controls.InventoryUse.Pressed) InputEvents.OnInventoryUse?.Invoke();
        return this;
    }

    void NoticeClose() => _isClosed = true;
}
