/*
 * Checks how defenders take their places at walls, fall back when a wall is lost or under upgrade,
 * and man archer posts. Most tests set up a Village, spawn units at chosen x positions, give an
 * order such as DefenceWalls and then call Run, because units need simulated time to walk before
 * their positions mean anything. Tests of groups and posts call the stacking object or the post
 * directly and read much of the result without letting time pass. Expected positions are computed
 * from the buildings, and the left side lies towards negative x.
 */
using static Fenholt.Buildings.Building.State;

namespace Fenholt.Tests;

public class DefenceTests
{
    [Fact]
    public void Defenders_stand_behind_the_outermost_wall_that_holds_and_beside_the_hall_when_none_does()
    {
        // The saved tower gives the left side a second wall, so the line has a stop between the
        // barricade and the hall.
        using var field = Village.WithoutHero(town => town.Save("tower-left-1", 1, 250, "Idle"));
        var (outer, inner, line) = (field.Town["barricade-left-1"], field.Town["tower-left-1"], field.Town.LeftLine);
        var pigs = new[] { field.Spawn("woodcutter", -12), field.Spawn("woodcutter", -10) };
        foreach (var pig in pigs) pig.DefenceWalls();

        // Gives both pigs time to walk, then compares their distances from x as a sorted pair, so
        // it does not matter who took which place. For a wall at -30 the caller passes -28, and
        // the pigs must stand at -26 and -24, on the inner side of the wall.
        void StandsAt(float x)
        {
            field.Run(9);
            Assert.Equal([2, 4], pigs.Select(pig => MathF.Round(pig.Position.X - x)).Order());
            Assert.All(pigs, pig => Assert.Equal(-1, pig.Transform.LocalScale.X));
        }

        StandsAt(outer.Position.X + 2);
        outer.ReceiveDamage(1e6f, DamageType.Crushing);
        StandsAt(inner.Position.X + 2);

        inner.ReceiveDamage(1e6f, DamageType.Crushing);
        // The group is emptied as soon as the last wall falls, before any time has passed. The
        // pigs then gather at the separate hall line.
        Assert.Equal(0, line.stacking!.RecruitsCount);
        StandsAt(field.Town.LeftHallLine.Position.X);

        outer.ReconstructDestroyedBuilding();
        outer.upgradesModule.FinishBuilding();
        // The line is active and back at the outer wall immediately after FinishBuilding. The pigs
        // need a new order because their group was emptied earlier.
        Assert.Equal((true, outer.Position.X + 2), (line.isActive, line.Position.X));
        foreach (var pig in pigs) pig.DefenceWalls();
        StandsAt(outer.Position.X + 2);
    }

    [Fact]
    public void Pigs_are_not_sent_to_a_wall_that_fell_on_the_day_before()
    {
        // The wall is already down when the village opens, so no fall happens during the test that
        // could release the pig.
        using var field = Village.InPeace(town => town.Save("barricade-left-1", 1, 0, "Destroyed"));
        field.StandBy(field.Town["barricade-left-1"]);
        var pig = field.Spawn("woodcutter", field.Hero.Position.X);
        field.Run(0.5f);
        field.Squad.TryAdd(pig);
        // The hero stands at the ruin with the pig in his squad, so the order has the wall within
        // reach. Both flags staying false show that the pig was given no post there.
        field.Squad.GiveOrder();
        Assert.Equal((false, false), (pig.Occupied, pig.OrderedToStay));
    }

    [Theory]
    [InlineData("left", -1)]
    [InlineData("right", 1)]
    public void All_defenders_fall_back_from_a_fallen_wall_while_enemies_follow(string side, int outward)
    {
        // The factor outward points away from the hall. Multiplying a position by it makes
        // distances grow outwards on both sides: x = -20 on the left and x = 20 on the right both
        // count as 20.
        using var field = Village.WithoutHero(town =>
        {
            town.Save($"tower-{side}-1", 1, 250, "Idle");
            town.Try.barricade_revived = true;
        });
        var (outer, inner) = (field.Town[$"barricade-{side}-1"], field.Town[$"tower-{side}-1"]);
        string[] trades = ["woodcutter", "fermer", "archer", "crossbowman", "monk", "shield_bearer", "flamethrower"];
        var pigs = trades.Select(trade => field.Spawn(trade, outer.Position.X - outward * 6)).ToArray();
        // No pig is ordered to the wall here. The clock moves in two steps, with time after each
        // for the pigs to react to the new hour.
        foreach (var hour in (int[])[16, 18])
        {
            field.GoToHour(hour);
            field.Run(4);
        }
        // Neither side may drop out: a dead pig could not show where it fled to, and dead zombies
        // would stop pressing.
        foreach (var pig in pigs) pig.IsImmortal = true;
        for (var way = 4; way < 7; way++) field.Send("zombie", outer.Position.X + outward * way, health: 1e6f);
        field.Run(1);
        outer.ReceiveDamage(1e6f, DamageType.Crushing);
        field.Run(8);
        // The lower bound catches pigs that run past the middle of the town, the upper one those
        // that stay more than 5 outside the inner tower.
        Assert.All(pigs, pig => Assert.InRange(outward * pig.Position.X, 0, outward * inner.Position.X + 5));
    }

    [Fact]
    public void Guards_leave_a_wall_during_its_upgrade_and_return_afterwards()
    {
        using var field = Village.WithoutHero(town => town.Save("tower-left-1", 1, 250, "Idle"));
        var (wall, tower, line) = (field.Town["barricade-left-1"], field.Town["tower-left-1"], field.Town.LeftLine);
        var guard = field.Spawn("woodcutter", -20);
        guard.DefenceWalls();
        field.Run(5);
        wall.StartUpgrade();
        field.Run(5);
        // Nobody works on the upgrade, since buildPower is 0. The guard still counts as a defender
        // while the line has moved back to the tower.
        Assert.Equal((0, true, tower.Position.X + 2), (wall.upgradesModule.buildZone!.buildPower, guard.DefendingWalls, line.Position.X));

        wall.upgradesModule.FinishBuilding();
        field.Run(5);
        Assert.Equal((true, wall.Position.X + 2), (guard.DefendingWalls, line.Position.X));
    }

    [Fact]
    public void Forks_reach_over_the_wall_and_a_shield_in_front_of_it_protects_it()
    {
        using var field = Village.WithoutHero();
        var (left, right) = (field.Town["barricade-left-1"], field.Town["barricade-right-1"]);
        foreach (var worker in (UnitObject[])[field.Spawn("fermer", -18), field.Spawn("fermer", -17)]) worker.DefenceWalls();
        var carrier = (ShieldCarrier)field.Spawn("shield_bearer", 20);
        carrier.DefenceWalls();
        field.Run(6);
        var isDead = false;
        // This zombie has the default health, so the forks can kill it. The one on the right is
        // given enough to keep attacking the shield until the end.
        field.Send("zombie", left.Position.X - 8).onDieOneShot += () => isDead = true;
        field.Send("zombie", right.Position.X + 8, health: 1e6f);
        Assert.True(field.RunUntil(() => isDead, limit: 15));
        field.Run(5);
        // The upper limit below 1 demands that the shield has taken some of the blows, and the
        // lower one that it has not nearly worn out. The wall behind it must be untouched.
        Assert.InRange(carrier.ShieldStrength, 0.5f, 0.99f);
        Assert.Equal(1, right.integrity.hpPercent);
    }

    [Fact]
    public void A_group_has_one_place_in_front_and_a_row_behind_in_which_newcomers_find_room()
    {
        using var field = Village.WithoutHero();
        var group = field.Town.RightLine.stacking!;
        var (a, b, c) = (field.Spawn("woodcutter", 10), field.Spawn("woodcutter", 11), field.Spawn("woodcutter", 12));
        // Places are signed: the front has 1, and the row behind counts away from it as -1, -2 and
        // so on.
        int Place(UnitObject pig) => pig.stateData!.group_attachment.position;

        group.TryAddToFront(a, StackingPosition.Front, doSort: true);
        group.TryAddToFront(b, StackingPosition.Front, doSort: true);
        // The front has room for one only, so b is turned away and still belongs to no group.
        Assert.Equal((1, 1, null), (group.RecruitsCount, Place(a), b.Stacking));

        group.TryAddToBack(b, StackingPosition.Back, doSort: true);
        group.TryAddToBack(c, StackingPosition.Front, doSort: true);
        // b enters the row first and is alone there. c then asks for the front of the row and gets
        // -1, which pushes b to -2.
        Assert.Equal((1, -2, -1), (Place(a), Place(b), Place(c)));
        Assert.Equal("line-right", b.stateData!.group_attachment.attach_target_id);

        // Members who join the hero or die leave the group.
        field.Hero.recruitSystem.TryAddToBack(b);
        c.ReceiveDamage(1e6f, DamageType.Chopping);
        Assert.Equal([a], group.frontRecruits);
        Assert.Empty(group.backRecruits);
        Assert.Null(b.Stacking);
    }

    [Fact]
    public void Saved_defenders_close_the_gaps_and_all_of_them_keep_a_place()
    {
        using var field = Village.WithoutHero();
        var group = field.Town.LeftLine.stacking!;
        var pigs = new[] { field.Spawn("woodcutter", -10), field.Spawn("woodcutter", -11), field.Spawn("woodcutter", -12) };
        // The saved places hold a gap at -2 and two pigs at -3. PerformInit must order them as -1,
        // -3, -3 without dropping the duplicate, and the pig added first stays ahead.
        group.AddByNum(pigs[0], -3);
        group.AddByNum(pigs[1], -1);
        group.AddByNum(pigs[2], -3);
        group.PerformInit(null!);
        Assert.Equal([pigs[1], pigs[0], pigs[2]], group.backRecruits);
    }

    [Fact]
    public void The_player_is_told_when_archers_can_go_up_again()
    {
        using var stay = new Stay(day: 3, hour: 10);
        var tower = stay.Build<Building>("tower-left-1");
        // Alerts from the start of the day are skipped first, so that the counts below come from
        // the upgrade alone.
        var alerts = stay.Find<AlertsQueueHolder>();
        while (alerts.IsShowing || alerts.QueueCount > 0) alerts.SkipAlert();
        var archer = stay.Spawn<ArcherObject>("archer");
        tower.archerDefencePos!.Equip(archer, (RangedAttack)archer.AttackType!);
        tower.StartUpgrade();
        // Starting the upgrade brings the archer down at once and silently. Only its end raises
        // the alert.
        Assert.False(archer.OnBase);
        Assert.Equal(0, alerts.QueueCount);
        tower.upgradesModule.FinishBuilding();
        Assert.Equal(1, alerts.QueueCount);
    }

    [Fact]
    public void A_shooter_who_has_come_down_from_a_post_frees_his_place()
    {
        using var field = Village.WithoutHero();
        var wall = field.Town["barricade-left-1"];
        var (post, way) = (wall.archerDefencePos!, wall.Object.GetBelow<EquipInteractionZone>()!);
        var (first, second) = (field.Spawn("archer", -18), field.Spawn("archer", -19));
        Assert.True(way.Interact(first));
        // The first archer has merely been accepted and is not yet on the post, but his claim
        // already keeps the second one out.
        Assert.False(way.Interact(second));
        post.Equip(first, (RangedAttack)first.AttackType!);
        post.UnequipShooterFromDefencePost();
        Assert.True(way.Interact(second));
    }

    [Fact]
    public void A_tower_holds_as_many_archers_as_its_level_allows_and_releases_them_when_it_falls()
    {
        using var field = Village.WithoutHero(town => town.Save("tower-left-1", 2, 350, "Idle"));
        var tower = field.Town["tower-left-1"];
        var post = tower.archerDefencePos!;
        var pigs = new[] { field.Spawn("woodcutter", -18), field.Spawn("woodcutter", -19), field.Spawn("woodcutter", -20) };
        var bow = new RangedAttack();
        foreach (var pig in pigs) post.Equip(pig, bow);

        // Level 2 has two places, so the third call to Equip leaves its pig on the ground.
        Assert.Equal((false, 16), (post.CanEquipRecruits, bow.Damage));
        Assert.Equal([true, true, false], pigs.Select(pig => pig.OnBase));
        // Height 0 is up on the tower. The ground is at -4, as the check after the fall shows.
        Assert.All(pigs.Take(2), pig => Assert.Equal(0, pig.Position.Y));

        // The next shooter takes the free place, not the occupied one.
        pigs[0].ReceiveDamage(1e6f, DamageType.Piercing);
        // The place of the survivor is noted after the death, so that the newcomer can be compared
        // with where he stands now.
        var taken = pigs[1].Position;
        field.Run(3);
        post.Equip(pigs[2], bow);
        Assert.NotEqual(taken, pigs[2].Position);

        tower.ReceiveDamage(1e6f, DamageType.Crushing);
        // The post is empty and closed at once, but the pigs need a moment of simulated time to
        // reach the ground. The first pig is skipped below because he is dead.
        Assert.Equal((false, false), (post.hasShooters, post.CanEquipRecruits));
        field.Run(0.1f);
        Assert.All(pigs.Skip(1), pig => Assert.Equal((-4, false), (pig.Position.Y, pig.OnBase)));
        post.Equip(pigs[1], bow);
        Assert.False(post.hasShooters);
    }
}
