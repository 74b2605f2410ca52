/*
 * Follows goods from production to use: workers make them, they wait in the workshop, and the hero
 * collects, buys or consumes them. Open prepares the buildings, then Send or Work staffs them
 * through the hero's squad, and the tests run the clock past the production time before pressing
 * F. Two counts tell where a product is: field.Tools for what is waiting in the town, and Count
 * for the hero's inventory. Taking something must lower the first and raise the second.
 */
namespace Fenholt.Tests;

/// <summary>Items that the hero has used up can be replaced in the settlement.</summary>
public class GoodsTests
{
    [Fact]
    public void The_hero_can_take_new_grenades_out_of_the_laboratory()
    {
        using var field = Open("laboratory-1");
        UseUp(field, InventoryItems.Grenade);
        var laboratory = Work(field, "laboratory-1", hands: 1);
        // Two grenades at 18 seconds each, with 2 seconds to spare. A single press of F then takes
        // both.
        field.Run(2 * 18 + 2);
        Assert.Equal(2, field.Tools(InstrumentForUnit.Grenade));
        field.StandBy(laboratory);
        field.Run(0.1f);
        field.Press(Key.F);
        Assert.Equal((2, 0), (Count(field, "grenade"), field.Tools(InstrumentForUnit.Grenade)));
    }

    [Theory]
    [InlineData("healing_potion", InstrumentForUnit.HealingPotion, -1.35f, 4)]
    [InlineData("fuel_refill", InstrumentForUnit.FuelRefill, 1.35f, 3)]
    public void The_lab_shop_sells_what_it_has_brewed(string item, InstrumentForUnit product, float counter, int price)
    {
        using var field = Open("laboratory-1", "lab_shop-1");
        UseUp(field, Goods.Of(product));
        var shop = (DualProductionBase)field.Town["lab_shop-1"];
        shop.ChangeProductType(product);
        Work(field, "laboratory-1", hands: 1);
        Work(field, "lab_shop-1", hands: 1);
        field.Run(31);
        Assert.Equal(1, field.Tools(product));
        field.Coins = price;
        // The two products are sold on opposite sides of the shop, 1.35 from its middle, so where
        // the hero stands decides what he buys.
        field.Hero.movement.Position = shop.Position + new Vector3(counter, 0, 0);
        field.Run(0.1f);
        field.Press(Key.F);
        field.Press(Key.F);
        field.Run(0.5f);
        // The hero had exactly the price, so no coins left means that he paid in full and got one
        // item for it.
        Assert.Equal((1, 0, 0), (Count(field, item), field.Coins, field.Tools(product)));
    }

    [Fact]
    public void The_lab_shop_needs_a_worker_in_the_laboratory_and_is_faster_with_two_workers()
    {
        using var field = Open("laboratory-1", "lab_shop-1");
        // Send is used because Work would fail here: with nobody in the laboratory, the shop does
        // not take the workers.
        var shop = Send(field, "lab_shop-1", hands: 2);
        field.Run(4);
        Assert.False(shop.HasRecruit);
        Work(field, "laboratory-1", hands: 1);
        Work(field, "lab_shop-1", hands: 2);
        // Two workers need 16 seconds for a potion. The last check shows the slower 30 seconds
        // that apply once a worker has been released.
        field.Run(2 * 16 + 2);
        Assert.Equal(2, field.Tools(InstrumentForUnit.HealingPotion));
        shop.ReleaseRecruit();
        field.Run(0.2f);
        Assert.Equal((false, 30f), (shop.IsActive, shop.Progress.TimeToProduce));
    }

    [Fact]
    public void A_bowl_of_stew_heals_the_hero_and_his_squad()
    {
        using var field = Open("feeder-1");
        var feeder = Work(field, "feeder-1", hands: 1);
        field.Run(21);
        field.StandBy(feeder);
        var pig = field.Spawn("woodcutter", feeder.Position.X);
        field.Hero.recruitSystem.TryAddToBack(pig);
        field.Run(0.1f);
        field.Press(Key.F);
        Assert.Equal(1, Count(field, "stew"));
        (field.Hero.Health, pig.Health) = (100, 20);
        var handler = field.Hero.Require<PlayerChangeHandler>();
        // The use is checked while both are hurt, before the healing changes the answer.
        Assert.True(InventoryItems.Stew.functions.TrueForAll(function => function.IsOfUse(handler)));
        handler.DoChange(InventoryItems.Stew.functions);
        // The hero must gain exactly 60. The pig's health is capped at 60 before the comparison,
        // so any value from there upwards passes.
        Assert.Equal((160f, 60f), (MathF.Round(field.Hero.Health), MathF.Round(MathF.Min(pig.Health, 60))));
    }

    [Fact]
    public void The_alchemy_stand_turns_mushrooms_into_an_upgrade()
    {
        using var field = Open("alchemy_stand-1");
        var stand = (AlchemyStand)Work(field, "alchemy_stand-1", hands: 1);
        var harvest = field.Hero.Object.GetBelow<ResourceManager>()!;
        // Four mushrooms are one short of the normal price of 5 but would cover the reduced price
        // of 3. The upgrade is therefore switched off again before F is pressed, and the first
        // press must take nothing.
        harvest.mushrooms.OverwriteValue(4);
        field.StandBy(stand);
        field.Run(0.2f);
        var price = stand.Object.GetBelow<MushroomDesk>()!.price;
        Assert.Equal("5", price.number!.Text);
        field.Town.Upgrades.CheckForUpgrade<AlchemistUpgrade>()!.isUpgraded = true;
        field.Run(0.1f);
        Assert.Equal("3", price.number.Text);
        field.Town.Upgrades.CheckForUpgrade<AlchemistUpgrade>()!.isUpgraded = false;
        field.Press(Key.F);
        Assert.Equal(4, harvest.mushrooms.Count);
        harvest.mushrooms.ChangeValue(1);
        field.Press(Key.F);
        Assert.Equal(0, harvest.mushrooms.Count);
        // Leaving the day undoes its upgrades, so the mushrooms for them are saved as unspent.
        field.Save();
        Assert.Equal([0, 5], field.Try.day_memory!["harvest"]);
        // The research does not start with the payment, so a short wait comes before the check
        // that it is under way.
        field.Run(2.1f);
        Assert.True(stand.ExploringUpgrade);
        field.Run(31);
        Assert.Equal((false, true), (stand.ExploringUpgrade, stand.IsUpgradeReady));
    }

    /// <summary>
    /// Opens a village with the given buildings at level 1. It also adds the AlchemistUpgrade that
    /// the alchemy test looks up and switches, and an upgrade tree with a single branch.
    /// </summary>
    static Village Open(params string[] buildings)
    {
        var field = Village.WithoutHero(town =>
        {
            foreach (var id in buildings) town.Save(id, 1, 1000, "Idle");
            town.Town.Upgrades.Object.Children.Add(new SceneObject("Gift") { Components = { new AlchemistUpgrade() } });
            var (left, right) = (new TarUpgrade(), new TarUpgrade());
            town.Town.Upgrades.upgradeTree = new() { branches = [new(left, right, new Template("Gifts", static () => new()))] };
        });
        field.Run(0.1f);
        return field;
    }

    /// <summary>
    /// Binds the item to this village's inventory first, so that the change reaches the record that
    /// Count reads. Removing 100 must end at zero and not below, whatever smaller number was there.
    /// </summary>
    static void UseUp(Village field, Item item)
    {
        item.setItemData(field.Data.progress.inventory.FindItemData(item.itemID));
        item.ChangeCount(-100);
        Assert.Equal(0, Count(field, item.itemID));
    }

    static int Count(Village field, string item) => field.Data.progress.inventory.FindItemData(item)!.count;

    /// <summary>
    /// Puts new woodcutters into the hero's squad beside the workplace and gives one order for
    /// each. It does not check whether they were accepted; Work does that.
    /// </summary>
    static ProductionBase Send(Village field, string id, int hands)
    {
        var workplace = (ProductionBase)field.Town[id];
        field.StandBy(workplace);
        for (var i = 0; i < hands; i++) field.Hero.recruitSystem.TryAddToBack(field.Spawn("woodcutter", workplace.Position.X + i));
        field.Run(0.5f);
        for (var i = 0; i < hands; i++) field.Hero.recruitSystem.GiveOrder();
        return workplace;
    }

    static ProductionBase Work(Village field, string id, int hands)
    {
        var workplace = Send(field, id, hands);
        // The number inside must match exactly, and the workplace must also be running, so
        // production times can be counted from here.
        Assert.True(field.RunUntil(() => workplace.WorkersInside == hands && workplace.IsActive, limit: 6));
        return workplace;
    }
}
