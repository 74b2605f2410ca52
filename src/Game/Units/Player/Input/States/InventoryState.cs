namespace Fenholt.Units;

/// <summary>The inventory is open, until a key or the window itself closes it.</summary>
public sealed class InventoryState : State, IHearsKeys
{
    public required GameplayState gameplayState;
    public required DeathState _deathState;
    public required Player _player;
    public QuestBinder? _inventoryQuestBinder;

    bool _isClosed;

    public override void RunOnStart()
    {
        _isClosed = false;
        gameplayState.playerMovement.Stop();
        InputEvents.OnInventoryClose += NoticeClose;
        InputEvents.OnInventoryOpen?.Invoke();
        AnalyticsEvents.InventoryOpened();
    }

    public override void RunOnExit()
    {
        InputEvents.OnInventoryClose -= NoticeClose;
        // The pause menu or the hero's death has ended this state, and the inventory is still open.
        if (!_isClosed) InputEvents.OnInventoryClose?.Invoke();
        _inventoryQuestBinder?.CompleteBindedQuest();
    }

    public override State? RunCurrentState()
    {
        if (_player.Health <= 0) return _deathState;
        return _isClosed ? gameplayState : this;
    }

    public void Hear(PlayerControls keys)
    {
        if (keys.Menu.Pressed || keys.Inventory.Pressed) InputEvents.OnInventoryClose?.Invoke();
        else if (keys.InventoryUse.Pressed) InputEvents.OnInventoryUse?.Invoke();
    }

    void NoticeClose() => _isClosed = true;
}
