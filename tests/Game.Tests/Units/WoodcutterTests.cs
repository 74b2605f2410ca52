/*
 * Plays the life of the village's pigs in a Village without waves: following the hero, fighting,
 * holding walls, building, repairing, dying and arriving. W calls pigs to the hero and S sends
 * them to work, while GoToHour moves the clock to the evening. After an order the tests run for
 * some seconds, since pigs have to walk before their new place or work shows. The checks read the
 * pig, its row or wall line, the building site and the saved record.
 */
using static Fenholt.Buildings.Building.State;

namespace Fenholt.Tests;

public class WoodcutterTests
{
    const string First = "woodcutter1", Second = "woodcutter2";

    [Fact]
    public void Leaves_the_row_to_fight_beside_the_hero_and_comes_back()
    {
        using var field = Village.InPeace();
        var pig = field[Second];
        // InPeace places this pig at 6 and the other at -15, so the call reaches only one of them.
        field.GoTo(5);
        field.Press(Key.W);
        Assert.Equal([pig], field.Squad.BackRecruits);
        field.Run(2);

        // The huge health keeps the zombie alive long enough to see the pig leave the row and
        // strike. Damage of 1e7 then surely exceeds it.
        var enemy = field.Send("zombie", 10, health: 1e6f);
        Assert.True(field.RunUntil(() => enemy.Health < 1e6f && !pig.Occupied, limit: 8));
        enemy.ReceiveDamage(1e7f, DamageType.Default);
        Assert.True(field.RunUntil(() => pig.Occupied, limit: 2));
        Assert.True(pig.Health > 0);
    }

    [Fact]
    public void Holds_the_wall_of_its_side_from_sunset_and_falls_back_when_it_breaks()
    {
        // Prevents the question whether to restore the wall.
        using var field = Village.InPeace(static town => town.Try.barricade_revived = true);
        var (left, right) = (field[First], field[Second]);
        field.GoToHour(16);
        field.Run(8);
        Assert.Equal((field.Town.LeftLine.stacking, field.Town.RightLine.stacking), (left.Stacking, right.Stacking));
        // The line on the left is held two units to its right, on the side of the hall.
        Assert.Equal(field.Town.LeftLine.Position.X + 2, left.Position.X, tolerance: 0.5f);

        // Far more damage than the wall has brings it down, and the pig moves to the line at the
        // hall.
        field.Town["barricade-left-1"].ReceiveDamage(1e6f, DamageType.Crushing);
        field.Run(8);
        Assert.Equal(field.Town.LeftHallLine.stacking, left.Stacking);
        Assert.Equal(field.Town.LeftHallLine.Position.X + 2, left.Position.X, tolerance: 0.5f);
    }

    [Fact]
    public void Follows_the_hero_away_from_the_wall_even_if_an_enemy_reaches_it()
    {
        using var field = Village.InPeace();
        var pig = field[First];
        field.GoToHour(16);
        field.Run(8);
        var enemy = field.Send("zombie", pig.Position.X - 7, health: 1e6f);
        // The zombie cannot walk, so the pig has to seek it, and the distance of 7 holds until the
        // test moves it.
        enemy.Movement.Enabled = false;
        Assert.True(field.RunUntil(() => pig.stateManager.CurrentState is MeleeSeekState, limit: 2));
        // The pig is called in the middle of its attack. Afterwards the enemy lands on it and
        // dies, which must not send it back to the wall: both of its stacking places stay null.
        field.Squad.TryAddToBack(pig);
        enemy.Position = pig.Position;
        field.Run(0.1f);
        enemy.ReceiveDamage(1e7f, DamageType.Default);
        field.Run(6);
        Assert.InRange(pig.Position.X - field.Hero.Position.X, -5, 5);
        Assert.Equal((null, null), (pig.Stacking, pig.CurrentRecruitStacking));
    }

    [Fact]
    public void Disappears_with_its_record_some_time_after_its_death()
    {
        using var field = Village.InPeace();
        var (pig, count) = (field[First], field.Rules.GameManager.Pigs.RecruitCount);
        pig.ReceiveDamage(1e6f, DamageType.Default);
        field.Run(3);
        // After three seconds the record and the collider are gone, but the object still exists.
        // That is what Alive tells here, not health.
        Assert.Equal((false, false, true), (field.Map.units.getAll().ContainsKey(First), pig.Get<Collider>()!.IsPresent, pig.Alive()));
        field.Run(4);
        // One of the two pigs is left in the count.
        Assert.Equal((false, 1), (pig.Alive(), count.Count));
    }

    [Fact]
    public void Builds_where_it_is_sent_until_the_site_is_done_or_the_hero_calls()
    {
        using var field = Village.InPeace();
        var (pig, tower) = (field[Second], field.Town["tower-right-1"]);
        field.GoTo(5);
        field.Press(Key.W);
        field.GoTo(18);
        field.Run(3);
        tower.StartUpgrade();
        field.Press(Key.S);
        field.Run(3);
        var site = tower.upgradesModule.buildZone!;
        // One pig at the site gives a build power of 1.
        Assert.Equal((1, 1), (site.buildPower, site.RecruitsOnSpot));

        field.Save();
        // Saving writes the order as one text of three words. Goes_on_building_on_the_next_day
        // feeds the same text back in.
        Assert.Equal("build tower-right-1 building", pig.stateData!.state_arguments["stateManager"]);
        field.Press(Key.W);
        // The call empties the site at once, without waiting for the pig to walk off.
        Assert.Equal((0, 0, true), (site.buildPower, site.RecruitsOnSpot, pig.Occupied));

        field.Press(Key.S);
        field.Run(2);
        Assert.Equal(1, site.buildPower);
        pig.ReceiveDamage(1e6f, DamageType.Default);
        Assert.Equal((0, 0), (site.buildPower, site.RecruitsOnSpot));
        // A dead builder must also free its place, or nobody could take it later.
        Assert.All(site.stayPoints, place => Assert.False(place.Occupied));
    }

    [Fact]
    public void A_builder_stays_at_a_finished_site_until_it_is_sent_to_the_next_one()
    {
        using var field = Village.InPeace();
        var (builder, wall, tower) = (field[Second], field.Town["barricade-right-1"], field.Town["tower-right-1"]);
        field.Squad.TryAddToBack(builder);
        field.GoTo(wall.Position.X);
        field.Run(1);
        wall.StartUpgrade();
        field.Press(Key.S);
        field.Run(3);
        // The tower is opened before the wall is finished, so there is other work waiting when the
        // builder becomes free. A build power of 0 then shows that it did not go there by itself.
        tower.StartUpgrade();
        wall.upgradesModule.FinishBuilding();
        field.Run(5);
        Assert.Equal((0, false, false), (tower.upgradesModule.buildZone!.buildPower, builder.HasWorkZone, builder.Occupied));

        field.Press(Key.W);
        field.Press(Key.S);
        field.Run(3);
        Assert.Equal(1, tower.upgradesModule.buildZone!.buildPower);
    }

    [Theory]
    [InlineData("woodcutter")]
    [InlineData("fermer")]
    public void Goes_on_building_on_the_next_day(string type)
    {
        using var field = Village.InPeace(town =>
        {
            // The records describe an evening save: a tower with 15 seconds of work left and a pig
            // under orders to build it. They are written before the level is built from them.
            var site = town.Map.structures.initNewSructureData(null, "tower-right-1", "tower", 0, StructureType.Default);
            (site.level, site.status, site.build_time_remains) = (0, "InConstruction", 15);
            town.Map.units.initNewUnitStateData(type, 21, invokeRecruitChange: false).state_arguments["stateManager"] = "build tower-right-1 building";
        });
        // Little over a second is far less than the 15 remaining, so the site still exists when
        // its power is read.
        field.Run(1.2f);
        Assert.Equal(1, field.Town["tower-right-1"].upgradesModule.buildZone!.buildPower);
    }

    [Fact]
    public void Repairs_the_wall_that_it_holds_while_no_enemy_is_near()
    {
        using var field = Village.InPeace();
        var (pig, wall) = (field[Second], field.Town["barricade-right-1"]);
        field.GoToHour(16);
        field.Run(8);
        wall.ReceiveDamage(wall.integrity.maxHp / 4, DamageType.Crushing);
        field.Run(4);
        var mended = wall.integrity.health;
        // A quarter of damage leaves 75 percent. At least 78 proves that the repair has begun, and
        // at most 98 that enough is left to see it stop.
        Assert.InRange(mended / wall.integrity.maxHp, 0.78f, 0.98f);

        var enemy = field.Send("zombie", wall.Position.X + 5, health: 1e6f);
        enemy.Movement.Enabled = false;
        // The enemy gets a moment to be noticed. Health and place are noted then, and three
        // seconds later the health must be the same.
        field.Run(0.1f);
        (mended, var stacking) = (wall.integrity.health, pig.Stacking);
        field.Run(3);
        Assert.Equal((mended, field.Town.RightLine.stacking), (wall.integrity.health, stacking));

        enemy.ReceiveDamage(1e7f, DamageType.Default);
        Assert.True(field.RunUntil(() => wall.state == Idle, limit: 12));
    }

    [Fact]
    public void One_arrives_each_day_and_waits_by_the_fire_until_it_is_called_even_at_night()
    {
        // A first day starts with two pigs, which makes the third one below the newcomer.
        using (var firstDay = Village.InPeace()) Assert.Equal(2, firstDay.Map.units.unitsCount);

        using var field = Village.InPeace(town => town.Try.day_num = 1);
        var newcomer = field["woodcutter3"];
        // The newcomer exists but is disabled, and the recruit count stays at 2 until it is
        // called.
        Assert.Equal((true, false, 2), (field.Try.woodcutter_spawned, newcomer.Enabled, field.Rules.GameManager.Pigs.RecruitCount.Count));
        foreach (var hour in (int[])[17, 20])
        {
            field.GoToHour(hour);
            field.Run(10);
        }
        Assert.Equal((false, null), (newcomer.Enabled, newcomer.Keeper));
        field.GoTo(newcomer.Position.X);
        field.Press(Key.W);
        // The first call only wakes it. It joins the row with the second one.
        Assert.Equal((true, false), (newcomer.Enabled, newcomer.Occupied));
        field.Run(3);
        Assert.False(newcomer.DefendingWalls);
        field.Press(Key.W);
        Assert.True(newcomer.Occupied);
    }
}
