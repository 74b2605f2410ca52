/*
 * Tests the hero's squad mostly through the keys: W calls units into a front and a back row, S
 * sends a member to a zone or ahead, Q and E rotate the back row, and A and D walk the hero.
 * Battlefield tests use bare pigs to check places and order, while Village tests add trades,
 * buildings and the reasons for a refusal. The back row has six places, with index 0 nearest to
 * the hero. Occupied tells whether the squad holds a unit. Orders take effect over game time, so
 * the tests run the world between a key and its result.
 */
namespace Fenholt.Tests;

public class SquadTests
{
    [Fact]
    public void A_call_gathers_nearby_pigs_in_rows_that_walk_with_the_hero()
    {
        using var field = new Battlefield(heroX: 0);
        field.GoToHour(20);
        // The guard alone names a front place, so it does not use up one of the six places behind
        // the hero.
        var guard = Pig.Put(field, 1, front: StackingPosition.Front);
        // The eight pigs stand from 0 to 2.1 away. The nearest six fill the back row in order of
        // distance, and the seventh stays free for lack of room.
        Pig[] pigs = [.. Enumerable.Range(0, 8).Select(i => Pig.Put(field, i * 0.3f))];
        var far = Pig.Put(field, 8);
        field.Hold(Key.W, 0.5f);

        var squad = field.Part<RecruitmentSystem>();
        Assert.Equal(pigs[..6], squad.BackRecruits);
        Assert.Equal([guard], squad.FrontRecruits);
        Assert.False(pigs[6].Occupied || far.Occupied);

        field.Hold(Key.A, 2);
        field.Run(3);
        var hero = field.Hero.Position.X;
        // The hero has walked left, so the front is on his left. Places are 2.1 apart: the guard
        // is at -2.1 and the back row reaches from 2.1 to 6 * 2.1 = 12.6.
        Assert.Equal(-2.1f, guard.Position.X - hero, tolerance: 0.7f);
        for (var i = 0; i < 6; i++) Assert.Equal((i + 1) * 2.1f, pigs[i].Position.X - hero, tolerance: 0.7f);
        // In a full row the third and the sixth pig carry a light.
        Assert.Equal([2, 5], Enumerable.Range(0, 6).Where(i => pigs[i].Lantern!.Object.Active));

        // The row closes up when a member dies. The end of the range is exclusive, so 1..6 means
        // pigs 1 to 5, in their old order.
        pigs[0].ReceiveDamage(1000, IDamageable.DamageType.Default);
        Assert.Equal(pigs[1..6], squad.BackRecruits);
    }

    [Fact]
    public void Each_call_reports_a_pig_that_has_heard_it_or_none()
    {
        using var field = new Battlefield(heroX: 0);
        List<UnitObject?> answers = [];
        field.Part<RecruitmentSystem>().OnCallEnded += answers.Add;
        // At 20 the pig is too far away to hear, and the call reports null instead of staying
        // silent.
        var pig = Pig.Put(field, 20);
        field.Hold(Key.W, 0.5f);
        Assert.Equal([null], answers);

        pig.Position = field.Hero.Position;
        field.Run(0.1f);
        field.Hold(Key.W, 0.5f);
        // Pigs that already follow him answer, too.
        field.Run(1);
        field.Hold(Key.W, 0.5f);
        Assert.Equal([null, pig, pig], answers);
    }

    [Theory]
    [InlineData("none", Refusal.Unheard)]
    [InlineData("a newcomer", Refusal.GettingUp)]
    [InlineData("an archer on his tower", Refusal.Bound)]
    [InlineData("seven", Refusal.Full)]
    public void A_call_that_fails_reports_the_reason(string pig, Refusal reason)
    {
        using var field = Village.InPeace();
        var tower = field.Town["tower-left-1"];
        // Finishing the upgrade at once gives the tower its archer's post without a builder.
        tower.StartUpgrade();
        tower.upgradesModule.FinishBuilding();
        // For "seven" the archers stand from 3.5 down to 0.5 left of the hero, so six find a place
        // and the farthest is refused.
        var (x, count) = (tower.Position.X - 3, pig switch { "none" => 0, "seven" => 7, _ => 1 });
        // The farthest is created first, so that the order of creation does not explain the result.
        UnitObject[] pigs = [.. Enumerable.Range(0, count).Select(i => field.Spawn("archer", x - (count - i) * 0.5f))];
        if (pig == "a newcomer") pigs[0].Object.Add<UnitObject_Inactive>().Init(pigs[0]);
        if (pig == "an archer on his tower") tower.archerDefencePos!.Equip(pigs[0], (RangedAttack)pigs[0].AttackType!);
        List<Refusal> heard = [];
        field.Squad.OnRefused += heard.Add;
        field.GoTo(x);
        field.Press(Key.W);
        Assert.Equal([reason], heard);
        // Skipping the first leaves out the refused pig, and Reverse puts the nearest first. In
        // the other cases nothing remains, so the squad must be empty.
        Assert.Equal(pigs.Skip(1).Reverse(), field.Squad.BackRecruits);
    }

    [Fact]
    public void A_builder_follows_the_call_and_reminds_the_player_of_its_site()
    {
        using var field = Village.InPeace();
        var tower = field.Town["tower-left-1"];
        tower.StartUpgrade();
        field.GoTo(tower.Position.X);
        var builder = field.Spawn("woodcutter", tower.Position.X);
        // The builder has to be taken on by the site first, since the reminder concerns work that
        // it leaves behind.
        Assert.True(tower.upgradesModule.buildZone!.Interact(builder));
        List<Refusal> heard = [];
        field.Squad.OnRefused += heard.Add;
        field.Press(Key.W);
        // Unlike the other refusals, this one does not keep the unit out of the squad.
        Assert.Equal([Refusal.Unfinished], heard);
        Assert.Contains(builder, field.Squad.BackRecruits);
    }

    [Fact]
    public void Archers_on_a_wall_stay_there_when_the_hero_calls()
    {
        using var field = Village.InPeace();
        var wall = field.Town["barricade-right-1"];
        var archer = field.Spawn("archer", wall.Position.X - 2);
        // Equipping puts the archer on the wall at once. Without that, the call would reach an
        // ordinary free archer.
        wall.archerDefencePos!.Equip(archer, (RangedAttack)archer.AttackType!);
        Assert.True(archer.OnBase);
        field.GoTo(wall.Position.X - 3);
        field.Press(Key.W);
        field.Run(0.5f);
        Assert.Equal((true, false), (archer.OnBase, archer.Occupied));
        Assert.Empty(field.Squad.BackRecruits);
    }

    [Fact]
    public void Pigs_do_not_march_in_step_and_a_long_rest_does_not_slow_them_down()
    {
        using var field = new Battlefield(heroX: 0);
        Pig[] pigs = [.. Enumerable.Range(0, 3).Select(i => Pig.Put(field, i))];
        // Each pig gets its own component with the same time, so different speeds cannot come from
        // different settings.
        foreach (var pig in pigs) pig.Object.Add(new MovementSpeedVariation { time = 0.2f });
        field.Hold(Key.W, 0.5f);
        field.Hold(Key.A, 1.5f);
        Assert.Equal(pigs.Length, pigs.Select(static pig => pig.Movement.MaxSpeed).Distinct().Count());

        // A deviation that grows with time would not show in a short run. The speed must lie
        // between 0.6 and 1.2 times the hero's after two minutes of rest, and again after 40
        // seconds of walking.
        field.Run(120);
        Assert.All(pigs, pig => Assert.InRange(pig.Movement.MaxSpeed, 0.6f * field.Hero.movement.MaxSpeed, 1.2f * field.Hero.movement.MaxSpeed));

        field.Hold(Key.A, 40);
        Assert.All(pigs, pig => Assert.InRange(pig.Movement.MaxSpeed, 0.6f * field.Hero.movement.MaxSpeed, 1.2f * field.Hero.movement.MaxSpeed));
    }

    [Theory]
    [InlineData("woodcutter", 8)]
    [InlineData("shield_bearer", 8)]
    public void Followers_leave_the_squad_for_an_enemy_in_sight(string trade, float sight)
    {
        using var field = Village.InPeace();
        field.GoTo(55);
        var pig = field.Spawn(trade, 55);
        field.Press(Key.W);
        field.Run(5);
        // With a sight of 8 the zombie first stands 10.5 away, and the follower must ignore it for
        // 6 seconds. Moved to exactly 8, it must draw the follower out of the squad.
        var enemy = field.Send("zombie", pig.Position.X + sight + 2.5f, health: 1e6f);
        enemy.Movement.Enabled = false;
        field.Run(6);
        Assert.True(pig.Occupied);
        enemy.Position = enemy.Position with { X = pig.Position.X + sight };
        Assert.True(field.RunUntil(() => !pig.Occupied, limit: 3));
        List<Refusal> heard = [];
        field.Squad.OnRefused += heard.Add;
        // The sole member is away at the enemy, so the order finds nobody to send and names the
        // fight as the reason.
        field.Press(Key.S);
        Assert.Equal([Refusal.Fighting], heard);
    }

    [Fact]
    public void A_follower_in_the_last_place_strikes_an_enemy_that_bites_it()
    {
        using var field = Village.InPeace();
        field.GoTo(55);
        // Villagers do no damage.
        for (var i = 0; i < 5; i++) field.Spawn("villager", 55);
        // The five villagers are called before the woodcutter exists, which leaves it the sixth
        // and last place.
        field.Press(Key.W);
        var last = field.Spawn("woodcutter", 55);
        field.Press(Key.W);
        field.Run(5);
        Assert.Equal((6, last), (field.Squad.BackRecruits.Count, field.Squad.BackRecruits[^1]));
        // The last place lies about 6 * 2.1 = 12.6 from the hero. This makes sure that the fight
        // starts far away from him.
        Assert.True(MathF.Abs(last.Position.X - field.Hero.Position.X) > 12);

        // The sign puts the zombie one unit beyond the last follower, away from the hero,
        // whichever way the row points.
        var enemy = field.Send("zombie", last.Position.X + MathF.Sign(last.Position.X - field.Hero.Position.X), health: 1e6f);
        Assert.True(field.RunUntil(() => last.Health < last.MaxHealth, limit: 5));
        Assert.True(field.RunUntil(() => enemy.Health < 1e6f, limit: 5));
    }

    [Fact]
    public void Keys_neither_turn_the_hero_nor_send_pigs_while_the_game_is_paused()
    {
        using var field = new Battlefield(heroX: 0);
        var pig = Pig.Put(field, 1);
        field.Hold(Key.W, 0.5f);
        var facing = field.Hero.Transform.LocalScale.X;
        // Holding time at 0 pauses the game, while the steps below still run frames. A key that
        // acted in spite of the pause would be noticed there.
        field.World.Time.Hold(field, 0);
        foreach (var key in (Key[])[Key.A, Key.D, Key.S])
        {
            field.World.Input.Press(key);
            for (var i = 0; i < 10; i++) field.World.Step(TestLevel.Frame);
            Assert.Equal((true, facing), (pig.Occupied, field.Hero.Transform.LocalScale.X));
            field.World.Input.Release(key);
        }
    }

    /// <summary>The tower is damaged, and two woodcutters stand before the archer in the row.</summary>
    [Theory]
    [InlineData(20)]
    [InlineData(21.5f)]
    [InlineData(23)]
    public void Orders_beside_a_tower_send_the_archer_up_and_builders_to_the_wall_behind(float x)
    {
        using var field = Village.InPeace();
        var (tower, wall) = (field.Town["tower-right-1"], field.Town["barricade-right-1"]);
        tower.StartUpgrade();
        tower.upgradesModule.FinishBuilding();
        field.GoTo(x);
        var (first, second, archer) = (field.Spawn("woodcutter", x), field.Spawn("woodcutter", x), field.Spawn("archer", x));
        field.Press(Key.W);
        field.Run(1);
        // The damage gives the tower work for a builder as well, yet the first order must pass
        // over the two woodcutters and pick the archer.
        tower.ReceiveDamage(30, DamageType.Default);
        field.Press(Key.S);
        Assert.Equal((true, true, false), (first.Occupied, second.Occupied, archer.Occupied));
        Assert.True(field.RunUntil(() => archer.Keeper == tower.archerDefencePos, 6));

        // The repair takes away the tower's need for builders, so the next two orders go to the
        // wall. Each sends one woodcutter, and a buildPower of 2 shows that both have arrived.
        tower.integrity.doRepair(1000);
        wall.StartUpgrade();
        field.Press(Key.S);
        field.Press(Key.S);
        field.Run(5);
        Assert.Equal(2, wall.upgradesModule.buildZone!.buildPower);
    }

    [Fact]
    public void The_player_is_told_where_a_builder_is_missing()
    {
        using var field = Village.InPeace();
        var (wall, missed) = (field.Town["barricade-left-1"], 0);
        // Other refusals may be heard, too, and add nothing to the count.
        field.Squad.OnRefused += why => missed += why == Refusal.BuilderMissed ? 1 : 0;
        field.GoTo(wall.Position.X + 1);
        field.Spawn("monk", wall.Position.X + 2);
        field.Press(Key.W);
        field.Run(1);
        field.Press(Key.S);
        Assert.Equal(0, missed);
        // The first order may have taken the monk out of the squad, so it is called again. The
        // wall is damaged after that, and the same order now reports the missing builder once.
        field.Run(1);
        field.Press(Key.W);
        field.Run(1);
        wall.ReceiveDamage(30, DamageType.Default);
        field.Press(Key.S);
        Assert.Equal(1, missed);
    }

    [Fact]
    public void An_order_serves_the_zone_in_range_with_the_highest_priority_and_without_one_a_member_goes_ahead()
    {
        using var field = new Battlefield(heroX: 0);
        var (first, second) = (Pig.Put(field, -1), Pig.Put(field, -2));
        // The forge has the highest priority but lies out of range at 7. Of the two in range, the
        // wall with 5 wins over the farm with 2, although the farm is nearer. One order sends one
        // pig, the first in the row.
        var (farm, wall, forge) = (Site.Put(field, 1, priority: 2), Site.Put(field, 4, priority: 5), Site.Put(field, 7, priority: 9));
        field.Hold(Key.W, 0.5f);
        field.Hold(Key.S, 0.1f);
        Assert.Equal((wall, null), (first.WorkZone, second.WorkZone));
        field.Run(2);
        // It got no place there, so it may be called again.
        Assert.Equal(4, first.Position.X, tolerance: 0.7f);
        Assert.False(first.HasWorkZone || first.WaitForOrder);

        // Without a zone to serve, the order sends the remaining pig ahead, to about 6 from the
        // hero at 0.
        foreach (var site in (Site[])[farm, wall, forge]) site.Object.SetActive(false);
        field.Hold(Key.S, 0.1f);
        field.Run(3);
        Assert.Equal(6, second.Position.X, tolerance: 0.7f);
        Assert.Empty(field.Part<RecruitmentSystem>().BackRecruits);
        field.Hold(Key.W, 0.5f);
        Assert.Contains(second, field.Part<RecruitmentSystem>().BackRecruits);
    }

    [Fact]
    public void Holding_a_side_key_rotates_the_back_row_every_six_tenths_of_a_second()
    {
        using var field = new Battlefield(heroX: 0);
        Pig[] pigs = [Pig.Put(field, 1), Pig.Put(field, 1.5f), Pig.Put(field, 2)];
        field.Hold(Key.W, 0.5f);
        // The first turn comes as soon as the key is down, so half a second gives exactly one,
        // which brings the last pig to the head of the row.
        field.Hold(Key.Q, 0.5f);
        Assert.Equal([pigs[2], pigs[0], pigs[1]], field.Part<RecruitmentSystem>().BackRecruits);
        field.Run(1);
        // Turns come at 0, 0.6 and 1.2 seconds, three in all. Three turns of a row of three lead
        // back to the same order, so the expected row is unchanged.
        field.Hold(Key.E, 1.3f);
        Assert.Equal([pigs[2], pigs[0], pigs[1]], field.Part<RecruitmentSystem>().BackRecruits);
    }

    [Fact]
    public void A_saved_squad_is_restored_and_releases_members_without_a_place()
    {
        using var field = new Battlefield(heroX: 0);
        var (squad, units) = (field.Part<RecruitmentSystem>(), field.Data.GetMapData("map-1")!.units);
        Pig[] pigs = [.. Enumerable.Range(0, 8).Select(i => Pig.Put(field, i, units.initNewUnitStateData("archer", i, false)))];
        // Negative numbers are places in the back row, counted from the hero, and positive ones
        // are in front. Here -3 is missing, -4 is taken twice and -7 lies beyond the sixth place.
        int[] places = [-1, -2, -4, -4, -5, -6, -7, 1];
        for (var i = 0; i < pigs.Length; i++) squad.AddByNum(pigs[i], places[i]);
        // The row is settled after all members have been added: the two that share -4 both stay,
        // and the one at -7 is released.
        squad.PerformInit(null!);
        // Sorting by creation makes this a check of who is in the row, not of the order in which
        // they stand.
        Assert.Equal([pigs[0], pigs[1], pigs[2], pigs[3], pigs[4], pigs[5]], squad.BackRecruits.OrderBy(pig => Array.IndexOf(pigs, pig)));
        Assert.False(pigs[6].Occupied);

        // The event writes the places into the units' records, so they are read after it. The
        // released pig must have no attachment, or it would claim a place again when loaded.
        field.Bus.PostEvent(new SaveStateEvent());
        var saved = pigs[1].stateData!.group_attachment;
        Assert.Equal(("hero_group", -2, "warrior"), (saved.attachment_type, saved.position, saved.attach_target_id));
        Assert.Equal(1, pigs[7].stateData!.group_attachment.position);
        Assert.Null(pigs[6].stateData!.group_attachment.attachment_type);
    }

    /// <summary>
    /// A zone with room for one and a priority chosen by the test. Its collider is a trigger on the
    /// zone layer, so pigs can walk into it.
    /// </summary>
    sealed class Site : InteractionZone
    {
        public static Site Put(Battlefield field, float x, int priority)
        {
            var site = new Site { maxRecruits = 1, interactionPriority = priority };
            field.World.Scenes.Active.Add(new SceneObject("Site")
            {
                Position = new(x, -4, 0),
                Layer = CollisionLayers.Zone,
                Components = { site, new BoxCollider { IsTrigger = true, Size = new(1, 4, 1) } },
            });
            return site;
        }

        public override bool Interact(UnitObject recruit) => Accept(recruit);
    }

    [Fact]
    public void A_villager_who_is_sent_to_a_wall_does_not_wait_there_for_good()
    {
        using var field = Village.InPeace();
        var line = field.Town.RightLine;
        field.GoTo(line.Position.X + 2);
        var villager = field.Spawn("villager", line.Position.X);
        // Added directly, the villager joins whether or not a call would reach it.
        field.Squad.TryAddToBack(villager);
        field.Run(2);
        // The villager is put on the line itself, so the order meets it where it could get stuck.
        // Ten seconds later it must have neither a place in the squad nor a work zone.
        villager.Movement.Position = villager.Position with { X = line.Position.X };
        field.Press(Key.S);
        field.Run(10);
        Assert.Equal((false, false), (villager.Occupied, villager.HasWorkZone));
    }
}
