/*
 * Prepares the inventory for a hero on the first run, and separately lets two buttons switch
 * between the inventory and the game.
 */
namespace Fenholt.Developer;

/// <summary>Fills the inventory for a hero in the scene.</summary>
public sealed class TestInventorySetupper : Component
{
    public required InventorySetup inventorWindowManager;
    public required Player player;

    /// <summary>Simulates a slow start.</summary>
    public bool wait2SecBeforeInit;

    protected override void OnFirstRun() => World.Tasks.Forget(SetUp());

    async Task SetUp()
    {
        // The sleep blocks a pool thread and not the game, which goes on while this method waits.
        if (wait2SecBeforeInit) await Task.Run(static () => Thread.Sleep(2000));
        // Keep this order: slots first, then the inventory, and the hero last.
        inventorWindowManager.slotManager.Init();
        inventorWindowManager.SetupInventory();
        inventorWindowManager.SetupToManageHero(player);
    }
}

public sealed class TestToInventorySwitcher : Component
{
    public required SceneObject inventoryCanvas, gameplayCanvas;

    [ButtonMethod("Show the inventory")]
    public void SwitchToInventory() => Show(inventoryCanvas, gameplayCanvas);

    [ButtonMethod("Show the game")]
    public void SwitchToGameplay() => Show(gameplayCanvas, inventoryCanvas);

    static void Show(SceneObject one, SceneObject other)
    {
        // Shown before the other is hidden, so at no point are both inactive.
        one.SetActive(true);
        other.SetActive(false);
    }
}
