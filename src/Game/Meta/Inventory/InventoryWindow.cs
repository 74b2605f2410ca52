namespace Fenholt.Meta;

/// <summary>The inventory during a day. The game continues behind it.</summary>
public sealed class InventoryWindow : Component
{
    public required GameUIController screens;
    public required InventorySetup setup;

    /// <summary>The latest find, which is selected when the player opens the bag next.</summary>
    public Item? found;

    Player _player = null!;

    [Inject]
    void Construct(Player player) => _player = player;

    /// <summary>Called by the window's own button.</summary>
    public static void Leave() => InputEvents.OnInventoryClose?.Invoke();

    protected override void OnEnabled()
    {
        InputEvents.OnInventoryOpen += Open;
        InputEvents.OnInventoryClose += Close;
    }

    protected override void OnDisabled()
    {
        InputEvents.OnInventoryOpen -= Open;
        InputEvents.OnInventoryClose -= Close;
    }

    void Open()
    {
        screens.SwitchToInventory();
        Fill();
        setup.slotManager.SelectFirst(found);
        found = null;
    }

    public void Fill()
    {
        setup.slotManager.Init();
        setup.SetupInventory();
        setup.SetupToManageHero(_player);
    }

    void Close() => screens.SwitchToGameplay();
}
