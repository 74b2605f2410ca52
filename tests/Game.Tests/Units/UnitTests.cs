/*
 * Checks how a pig's health, place, state arguments and recruit count follow from its saved record
 * and the bonfires. Most tests put a pig into a new Battlefield, act on it and compare it with the
 * record or with the field's counters. One walks through the pigs of a whole NewcomersGame
 * instead. A maximum health of 50 without fires is the base of the numbers expected on the
 * Battlefield.
 */
namespace Fenholt.Tests;

public class UnitTests
{
    /// <summary>
    /// A record with hp 0 yields the full 50 health, while an hp of 40 stays 40.
    /// </summary>
    [Theory]
    [InlineData(0, 0, -1, 50)]
    [InlineData(12, 40, 1, 40)]
    public void Is_restored_from_its_record(float x, float hp, float facing, float health)
    {
        using var field = new Battlefield(heroX: 0);
        var record = field.Data.GetMapData("map-1")!.units.initNewUnitStateData("archer", x, false);
        record.hp = hp;
        var pig = Pig.Put(field, 5, record);
        Assert.Equal((x, -4, facing, health, 50), (pig.Position.X, pig.Position.Y, pig.Transform.LocalScale.X, pig.Health, pig.MaxHealth));

        pig.ChangeStateArgs("stateManager", ["build", "wall-1", "building"], isBusy: true);
        Assert.Equal(["build", "wall-1", "building"], UnitStateArgs.parseArgsToArr(record.state_arguments["stateManager"]));
        pig.ChangeStateArgs("stateManager", null, isBusy: false);
        Assert.Empty(record.state_arguments);

        pig.Die();
        Assert.DoesNotContain(record.unit_id, field.Data.GetMapData("map-1")!.units.getAll().Keys);
    }

    [Fact]
    public void Every_pig_of_a_level_can_be_hurt_and_healed_whether_it_belongs_to_the_settlement_or_not()
    {
        using var game = new NewcomersGame(day: 6);
        var pigs = game.World.Scenes.Active.FindAll<Defender>();
        Assert.Contains(pigs, static pig => pig is EngineerObject);
        foreach (var pig in pigs)
        {
            pig.ReceiveDamage(pig.MaxHealth / 2, DamageType.Default);
            pig.Heal(1);
            Assert.InRange(pig.Health, 1, pig.MaxHealth);
        }
    }

    [Fact]
    public void Each_bonfire_raises_its_health_once()
    {
        using var field = new Battlefield(heroX: 0);
        var pig = Pig.Put(field, 5);
        pig.Health = 25;
        // Two fires raise the maximum by 10 each, from 50 to 70, and the pig keeps its share of
        // it: 25 of 50 becomes 35 of 70.
        field.Bonfires.AddBonfire(new BackLantern());
        field.Bonfires.AddBonfire(new BackLantern());
        field.Bonfires.Upgrade();
        Assert.Equal((35, 70), (pig.Health, pig.MaxHealth));
        // Switching the object off and on must not add the fires' bonus a second time.
        pig.Object.SetActive(false);
        pig.Object.SetActive(true);
        Assert.Equal((35, 70), (pig.Health, pig.MaxHealth));
    }

    [Fact]
    public void Does_not_save_health_that_the_hero_and_the_fires_lend()
    {
        using var field = new Battlefield(heroX: 0);
        var pig = Pig.Put(field, 5, field.Data.GetMapData("map-1")!.units.initNewUnitStateData("archer", 5, false));
        field.Bonfires.AddBonfire(new BackLantern());
        field.Bonfires.Upgrade();
        // Own health of 50, 10 from the fire and 20 lent make 80, yet 50 is saved. A bonus that
        // slipped into the record would grow with each round.
        for (var day = 0; day < 3; day++)
        {
            pig.LendHealth(20);
            Assert.Equal((80, 60), (pig.Health, pig.MaxHealth));
            pig.SaveState();
            Assert.Equal(50, pig.stateData!.hp, 3);
            pig.TakeBackHealth(20);
            pig.InitState(pig.stateData, field.Data.configs.GetUnitConfig("archer"), field.Bus, fillDataWithCurrentState: false);
        }
    }

    [Fact]
    public void Counts_as_a_recruit_while_it_exists()
    {
        using var field = new Battlefield(heroX: 0);
        var count = field.World.Scenes.Active.Find<GameManager>()!.Pigs.RecruitCount;
        var pig = Pig.Put(field, 5);
        Assert.Equal(1, count.Count);
        pig.Object.Destroy();
        field.Run(0.1f);
        Assert.Equal(0, count.Count);
    }
}
