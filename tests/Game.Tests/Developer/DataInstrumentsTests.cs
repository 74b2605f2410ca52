/*
 * Applies the developer's data instruments to the player of a simulated computer. One test runs
 * them all through their controller, the other runs the inventory filler alone, once for each of
 * its options.
 */
namespace Fenholt.Tests;

public sealed class DataInstrumentsTests : IDisposable
{
    readonly Computer _computer = new();

    public void Dispose() => _computer.Dispose();

    [Fact]
    public async Task A_new_player_has_the_usual_coins_and_a_developer_very_many()
    {
        _computer.StartToMenu();
        Assert.Equal(50, _computer.Coins);

        var controller = _computer.World.Scenes.Find<DataInstrumentsController>()!;
        // A failing one must not stop the others.
        controller.instruments = [new RichBeachInstrument(), .. controller.instruments];
        // The start above left the player with 50 coins, so the instruments are switched on here
        // and Initialize is called again to run them.
        controller._enabled = true;
        Assert.Equal(OperationEndStatus.Success, await controller.Initialize());
        Assert.Equal((100000, 100000), (_computer.Coins, _computer.User.resources.tryGetResourceCount("gems")));
        var items = _computer.User.progress.inventory.items;
        // Both sides are sorted, so only the set of items matters. A missing item fails as well as
        // one that is not configured.
        Assert.Equal(
            _computer.User.dataAccessor.configs.items.Keys.Order(),
            items.Where(static item => item.count > 0).Select(static item => item.item_id).Order());
    }

    [Theory]
    [InlineData(true, false, false)]
    [InlineData(false, true, false)]
    [InlineData(false, false, true)]
    public void The_inventory_is_filled_as_the_options_say(bool ifEmpty, bool onlySafe, bool forThisSession)
    {
        _computer.StartToMenu();
        var (inventory, document) = (_computer.User.progress.inventory, _computer.User.userData!.user_progress!.user_inventory!);
        int Saved() => document.Values.Count(static item => item.count > 0);
        var before = Saved();
        var filler = new FillInventoryWithAllItems
        {
            fillInventoryIfEmpty = ifEmpty, fillOnlySafeItems = onlySafe, fillInventoryForOneSession = forThisSession,
        };
        filler.Construct(_computer.User);
        filler.Activate();

        // The halberd stays out in two cases: the inventory is not empty, so ifEmpty adds nothing,
        // or only safe items are allowed. The pattern also accepts null.
        Assert.Equal(ifEmpty || onlySafe, inventory.FindItemData("halberd-1") is not { count: > 0 });
        // Items for one session enter the inventory but not the document, so its count stays the
        // same in that case too.
        Assert.Equal(ifEmpty || forThisSession, Saved() == before);
        Assert.Equal(ifEmpty, inventory.items.Count(static item => item.count > 0) == before);
    }
}
