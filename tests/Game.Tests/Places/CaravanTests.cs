/*
 * Checks the caravan's visits, its sale of pigs and its chest in a played game on day 1. xUnit
 * creates the class anew for each test, so the constructor's 100 coins and the untouched caravan
 * are the starting point of each one. Tests call the caravan's methods directly or move the clock,
 * let time run, and compare the town's unit count and coins.
 */
namespace Fenholt.Tests;

public sealed class CaravanTests : IDisposable
{
    readonly PlayedGame _game = new(day: 1);
    readonly Player _hero;
    readonly Caravan _caravan;

    public CaravanTests()
    {
        (_hero, _caravan) = (_game.Scene.Find<Player>()!, _game.Scene.Find<Caravan>()!);
        // Its lesson would pause the game.
        _caravan._caravanTutorial = [];
        _game.User.resources.getResource(DataStrings.Resources.coins)!.value = 100;
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_caravan_leaves_at_sunset_when_all_pigs_are_sold_and_returns_the_next_day()
    {
        _game.Scene.Find<UpgradesManager>()!.CheckForUpgrade<CaravanAndTentUpgrade>()!.Upgrade();
        _caravan.merchant.Object.SetActive(false);
        _caravan.CaravanAppear();
        _game.Run(1);
        Assert.All(
            new Component[] { _caravan.merchant, _caravan.guard, _caravan.donkey, _caravan.FirstSlave!, _caravan.SecondSlave! },
            static member => Assert.Equal(-1, member.Transform.LocalScale.X));
        // The second pig is offered only after the first has been sold.
        Assert.Equal((true, false), (_caravan.buyFunc.Object.Active, _caravan.secondBuyFunc.Object.Active));

        // With pigs unsold, a request to leave must not close the sale.
        _caravan.CaravanDisappear();
        _game.Run(0.2f);
        Assert.True(_caravan.buyFunc.Object.Active);
        var units = _game.User.GetMapData("map-1")!.units;
        var before = units.unitsCount;
        _game.UseAt(_caravan.buyFunc);
        Assert.Equal((before + 1, null), (units.unitsCount, _caravan.FirstSlave));
        _game.UseAt(_caravan.secondBuyFunc);
        Assert.Equal((before + 2, null), (units.unitsCount, _caravan.SecondSlave));
        Assert.Equal(100 - 2 * _caravan.buyFunc.Price, _game.User.resources.tryGetResourceCount(DataStrings.Resources.coins));

        // Remembers where the merchant stands, because he must come back to this spot after the
        // walk.
        var place = _caravan.merchant.Position.X;
        _caravan.CaravanDisappear();
        _game.Run(12);
        Assert.False(_caravan.IsHere);
        _caravan.CaravanAppear();
        // He reappears more than 10 units to the right and then needs time to walk in.
        Assert.True(_caravan.merchant.Position.X > place + 10);
        _game.Run(8);
        Assert.Equal(place, _caravan.merchant.Position.X, 0.2f);
        Assert.Equal((-1, null), (_caravan.merchant.Transform.LocalScale.X, _caravan.FirstSlave));
    }

    [Fact]
    public void No_pig_can_be_bought_when_the_town_is_full()
    {
        _game.GoToHour(9);
        var units = _game.User.GetMapData("map-1")!.units;
        // Lowering the limit to the present count makes the town full without adding any pigs.
        units.maxUnitsCount = units.unitsCount;
        _game.UseAt(_caravan.buyFunc);
        Assert.True(_caravan.buyFunc.BuyBlock && _caravan.FirstSlave is not null);
        Assert.Equal(100, _game.User.resources.tryGetResourceCount(DataStrings.Resources.coins));
    }

    [Fact]
    public void The_chest_can_be_opened_once_a_day()
    {
        _game.GoToHour(9);
        _game.UseAt(_caravan.chest, 3);
        Assert.False(_caravan.chest.readyToOpen);
        var goods = Assert.Single(_caravan.chest.Object.GetAllBelow<FarmResources>());
        // A refresh must not refill the chest, whether its goods still lie there or, as below, are
        // gone.
        _caravan.chest.RefreshChestAction();
        Assert.False(_caravan.chest.readyToOpen);
        // The chest also stays empty after its contents have been taken.
        goods.Object.SetActive(false);
        _caravan.chest.RefreshChestAction();
        Assert.False(_caravan.chest.readyToOpen);
    }
}
