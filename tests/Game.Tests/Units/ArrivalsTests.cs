/*
 * Covers the ways in which units join the settlement: daily newcomers by the fire, villagers hired
 * for coins and the engineer who is called by the hero. Most tests use a peaceful Village, while
 * the first saves and reloads a level over several days and the engineer's test switches between
 * whole scenes. What matters throughout is the moment at which a unit gets its state data and id,
 * since from then on it counts as a member and is saved.
 */
namespace Fenholt.Tests;

public class ArrivalsTests
{
    [Fact]
    public void Each_day_a_newcomer_sits_down_by_the_fire_while_there_is_room_and_stays()
    {
        using var level = new Village(static village => village.Try.day_num = 1);
        var pigs = level.Data.GetMapData("map-1")!.units;
        for (var day = 1; day <= 3; day++)
        {
            level.Run(12);
            // Two newcomers arrive each day, so the count goes 4, 6, 8, while just the two of the
            // current day are still inactive.
            Assert.Equal((2 + 2 * day, 2), (pigs.unitsCount, level.World.Scenes.Active.FindAll<UnitObject_Inactive>().Count));

            // A return on the same day brings no further newcomer.
            level.Save();
            level.Load();
            level.Run(12);
            Assert.Equal(2 + 2 * day, pigs.unitsCount);
            // Every saved unit must have one object in the scene, so the reload neither loses nor
            // doubles a pig.
            Assert.Equal(pigs.unitsCount, level.World.Scenes.Active.FindAll<UnitObject>().Count(static unit => unit.stateData is not null));

            level.Try.BeginDay(day + 1);
            // Lowering the limit to the present 8 leaves no room on the fourth day, which is why
            // the count stays at 8 after the next load.
            if (day == 3) pigs.maxUnitsCount = pigs.unitsCount;
            level.Load();
        }
        level.Run(12);
        Assert.Equal(8, pigs.unitsCount);

        // If the player makes room later, leaves and returns, only the woodcutter of the day comes.
        pigs.maxUnitsCount += 4;
        level.Day.SaveState();
        level.Save();
        level.Load();
        level.Run(12);
        Assert.Equal(9, pigs.unitsCount);
    }

    [Fact]
    public void A_newcomer_that_dies_frees_its_seat()
    {
        using var field = Village.InPeace();
        var seat = field.Troop.Fire.GetBelow<StayPoint>()!;
        var unit = field.Spawn("woodcutter", seat.Position.X);
        var newcomer = unit.Object.Add<UnitObject_Inactive>();
        newcomer.Init(unit);
        // The seat is taken by hand after Init; killing the unit must then release it without any
        // further call.
        newcomer.SetStayPoint(seat);
        Assert.True(seat.Occupied);
        unit.ReceiveDamage(1000, DamageType.Default);
        Assert.False(seat.Occupied);
    }

    [Fact]
    public void A_newcomer_gets_up_at_the_first_call_and_follows_the_second()
    {
        using var field = Village.InPeace();
        List<UnitObject?> heard = [];
        field.Squad.OnCallEnded += heard.Add;
        field.GoTo(90);
        var unit = field.Spawn("woodcutter", 90);
        unit.Object.Add<UnitObject_Inactive>().Init(unit);
        field.Press(Key.W);
        Assert.Empty(field.Squad.BackRecruits);
        field.Press(Key.W);
        Assert.Equal([unit], field.Squad.BackRecruits);
        // Both calls reach the same unit, but only the second puts it into the squad. The first
        // merely makes it get up.
        Assert.Equal([unit, unit], heard);
    }

    [Fact]
    public void A_paid_villager_joins_the_settlement_works_and_flees()
    {
        using var field = Village.InPeace();
        var villager = WaitForVillager(field);
        Assert.Equal((false, null), (villager.Enabled, villager.stateData));
        field.GoTo(villager.Position.X);
        field.Press(Key.W);
        field.Run(0.3f);
        // A call alone must not recruit a villager who has not been paid for.
        Assert.Null(villager.Keeper);

        var coins = field.Data.resources.getResource("coins")!;
        coins.value = 100;
        field.World.Scenes.Active.FindAll<BuyFunc>().Single(static offer => offer.configName == "villager").tryBuy();
        Assert.Equal((true, "villager1"), (villager.Enabled, villager.unitID));
        // Starting from 100 coins, this accepts a price from 1 to 20.
        Assert.InRange(coins.value, 80, 99);

        var forks = (ProductionBase)field.Town["fork_production-1"];
        forks.StartUpgrade();
        forks.upgradesModule.FinishBuilding();
        field.GoTo(forks.Position.X);
        villager.Position = forks.Position;
        field.Press(Key.W);
        field.Run(1);
        field.Press(Key.S);
        Assert.True(field.RunUntil(() => forks.HasRecruit, limit: 6));

        forks.ReleaseRecruit();
        // He is put 8 beyond the last left base with the zombie another 8 behind him, so passing
        // the check means that he ran back towards the base.
        villager.Movement.Position = new(field.Rules.GameManager.LastLeftBase.Position.X - 8, -4, 0);
        field.Send("zombie", villager.Position.X - 8);
        Assert.True(field.RunUntil(() => villager.Position.X > field.Rules.GameManager.LastLeftBase.Position.X - 3, limit: 6));
    }

    [Fact]
    public void A_villager_who_dies_before_he_is_hired_does_not_count_among_the_dead()
    {
        using var field = Village.InPeace();
        WaitForVillager(field).ReceiveDamage(1000, DamageType.Default);
        Assert.Equal(0, field.Game.Pigs.FallenToday);
        // The hired woodcutter is the counterpart: his death does raise the count, so the 0 above
        // is not due to a counter that stands still.
        field["woodcutter1"].ReceiveDamage(1000, DamageType.Default);
        Assert.Equal(1, field.Game.Pigs.FallenToday);
    }

    [Fact]
    public void The_engineer_belongs_to_the_settlement_once_he_has_been_called()
    {
        using var game = new NewcomersGame(day: 6);
        var engineer = game.Find<EngineerObject>();
        Assert.Null(engineer.stateData);
        var health = engineer.Health;
        // The guards of the crypt attack only the hero.
        game.GoTo(engineer.Position.X + 3);
        game.Run(5);
        Assert.Equal(health, engineer.Health);
        game.GoTo(engineer.Position.X);
        game.Hold(Key.W, 0.3f);
        Assert.Equal("engineer1", engineer.unitID);
        game.Run(0.5f);
        var words = engineer.Require<WaitsToJoin>().offer!.Require<DialogueBinder>();
        Assert.False(words._dialogueApearer._dialogueBox.Active);
        game.GoTo(SceneNames.Meta);
        game.GoTo(SceneNames.Level);
        game.Run(1);
        // Single also fails if the reload created a second engineer next to the saved one.
        Assert.Equal("engineer1", game.World.Scenes.Active.FindAll<EngineerObject>().Single().unitID);
    }

    /// <summary>
    /// Completes the tent with a hire point in the scene and runs one second past the villager's
    /// waiting time. The result is not checked for null, so a villager who fails to come shows up
    /// as an error in the calling test.
    /// </summary>
    static Civilian WaitForVillager(Village field)
    {
        var tent = field.Town["tent-right-1"];
        field.World.Scenes.Active.Add(HirePoint.Build(tent));
        tent.StartUpgrade();
        tent.upgradesModule.FinishBuilding();
        field.Run(TroopValues.VillagerComesAfter + 1);
        return field.World.Scenes.Active.Find<Civilian>()!;
    }
}
