/*
 * Hires units on the pages of the settlement and checks what it costs. The tests click like a
 * player, let the page run where a view has to open or close, and then read coins, gems, units and
 * bows from the user's data. The helpers at the end look that data up on each call.
 */
namespace Fenholt.Tests;

public class ArmyTests
{
    [Fact]
    public void Woodcutters_are_paid_only_once_if_the_button_is_pressed_twice()
    {
        using var page = new OpenPage("army-buy");
        page.Run(1);
        page.Click("icons/plus");
        // Noted before the first click, because the view is gone once the purchase is done.
        var price = page.Find<ArmyBuyView>().buyCoins;
        page.Click(price);
        // No time passes between the two clicks, so the second one meets the view before it can
        // close.
        page.Click(price);
        page.Run(1);
        Assert.Equal((30, 10, 4, 4), (Coins(page), Gems(page), Count(page, "woodcutter"), Units(page).unitsCount));
        Assert.Null(page.World.Scenes.Active.Find<ArmyBuyView>());
    }

    /// <summary>The settlement has two woodcutters and three bows.</summary>
    [Theory]
    [InlineData(1, "coins", 85, 100, 1, 1, 2)]
    [InlineData(2, "coins", 70, 100, 0, 2, 1)]
    [InlineData(3, "coins", 100, 100, 2, 0, 3)]
    [InlineData(3, "gems", 100, 88, 2, 3, 3)]
    [InlineData(11, "gems", 100, 100, 2, 0, 3)]
    public void Coins_train_free_woodcutters_and_gems_bring_new_pigs(int count, string currency, int coins, int gems, int woodcutters, int archers, int bows)
    {
        // An archer costs 15 coins, a free woodcutter and a bow, or 4 gems and nothing else: three
        // for gems leave 100 - 12 = 88 and all bows. Three for coins fail with only two
        // woodcutters, and eleven fail with ten beds. A refused purchase changes nothing.
        using var page = new OpenPage("map");
        var map = Map(page);
        page.User.resources.getResource("coins")!.value = page.User.resources.getResource("gems")!.value = 100;
        for (var i = 0; i < 3; i++) map.intstruments_for_units.AddInstrument(InstrumentForUnit.Bow);
        // An archery at x = 40 that stands at level 1 puts archers on sale. They later appear
        // beside it.
        map.structures.initNewSructureData(null, "bow_production-1", "bow_production", 40, StructureType.ProdBuilding).level = 1;
        page.Click("Army");
        page.Run(0.5f);
        var view = page.Find<MetaArmyView>();
        page.Click(view.variants.Single(static card => card.unitID == "archer").button);
        page.Click("Hire");
        page.Run(0.5f);
        // The window starts with one unit, so count - 1 clicks are needed.
        for (var i = 1; i < count; i++) page.Click("icons/plus");
        var window = view.currentBuyModal!;
        Assert.Equal(count == 11, window.coinDiamondText.Text.Contains("Only 10 beds free"));
        // Two archers use up both woodcutters, so only this row gets the warning.
        Assert.Equal(count == 2, window.mainText.Text.Contains("nobody is left to build"));
        page.Click(currency == "coins" ? window.buyCoins : window.buyGems);

        Assert.Equal((coins, gems), (Coins(page), Gems(page)));
        Assert.Equal(
            (woodcutters, archers, bows),
            (Count(page, "woodcutter"), Count(page, "archer"), map.intstruments_for_units.GetResourceAmount(InstrumentForUnit.Bow)));
        Assert.All(map.units.getAll().Values.Where(static unit => unit.unit_type == "archer"), static unit => Assert.InRange(unit.x_pos, 39, 40));
    }

    [Fact]
    public void A_trade_is_for_sale_once_its_building_stands()
    {
        using var page = new OpenPage("map");
        page.Click("Army");
        page.Run(0.5f);
        var view = page.Find<MetaArmyView>();
        var archer = view.variants.Single(static card => card.unitID == "archer");
        page.Click(archer.button);
        Assert.Equal((true, false), (archer.locked, view.buyButton.Object.Active));

        // The open view does not have to notice the new building. The test goes to the map and
        // back, which refreshes the cards.
        Map(page).structures.initNewSructureData(null, "bow_production-1", "bow_production", 40, StructureType.ProdBuilding).level = 1;
        page.Click("Map");
        page.Run(0.5f);
        page.Click("Army");
        // Waits longer than elsewhere, so that the lock has time to disappear.
        page.Run(2);
        page.Click(archer.button);
        Assert.Equal((false, true, false), (archer.locked, view.buyButton.Object.Active, archer.lockIcon!.Enabled));

        Map(page).structures.accessors.Clear();
        page.Click("Map");
        page.Run(0.5f);
        page.Click("Army");
        page.Run(0.5f);
        // Once the building is gone, the lock has to be back and fully opaque, even though it had
        // vanished before.
        Assert.Equal((true, "icons/lock", 1), (archer.lockIcon.Enabled, archer.lockIcon.Picture, archer.lockIcon.Color.A));
    }

    static GameMapDataAccessor Map(OpenPage page) => page.User.GetMapData("map-1")!;
    static UnitsOnMapManageInstruments Units(OpenPage page) => Map(page).units;
    static int Count(OpenPage page, string kind) => Units(page).getCountOfUnitsOfType(kind);
    static int Coins(OpenPage page) => page.User.resources.tryGetResourceCount("coins");
    static int Gems(OpenPage page) => page.User.resources.tryGetResourceCount("gems");
}
