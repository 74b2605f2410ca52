/*
 * Checks how archers and crossbowmen choose targets, shoot, climb towers, take on the damage of a
 * post and spend idle time. Each test opens its own peaceful Village, moves the hero with GoTo,
 * spawns units beside him and lets Run advance the simulation before it asserts. Orders go through
 * the keyboard: W calls units into the squad and S sends one from the squad to a post, so the hero
 * must stand at the right X before either key is pressed. Buildings are completed at once by
 * StartUpgrade followed by FinishBuilding.
 */
namespace Fenholt.Tests;

public class ArcherTests
{
    /// <param name="crowd">Enemies as priority@distance, "-" for no priority.</param>
    [Theory]
    [InlineData("3@5 3@2", 1)]
    [InlineData("3@2 4@9 -@1", 1)]
    [InlineData("-@7 -@3 -@3", 1)]
    [InlineData("-@1 -100@6", 0)]
    public void Prefers_the_highest_priority_and_then_the_shortest_distance(string crowd, int chosen)
    {
        using var field = Village.InPeace();
        var enemies = crowd.Split(' ').Select(text => text.Split('@')).Select(entry =>
        {
            var enemy = field.Send("zombie", float.Parse(entry[1]));
            enemy.ShootingPriority = entry[0] == "-" ? null : new TargetShootingPriority(int.Parse(entry[0]));
            return enemy;
        }).ToList();
        Assert.Equal(chosen, enemies.IndexOf(enemies.Choose(new System.Numerics.Vector3(0, -4, 0))!));
    }

    [Theory]
    [InlineData("archer", 9)]
    [InlineData("archer", -9)]
    [InlineData("crossbowman", 11)]
    public void Shoots_from_the_squad_at_the_rate_of_its_weapon_and_hits(string type, float away)
    {
        using var field = Village.InPeace();
        field.GoTo(-60);
        var archer = field.Spawn(type, -60);
        field.Press(Key.W);
        field.Run(2);
        // The distance counts from where the archer has settled in the squad, not from his spawn
        // point. The huge health keeps the target alive, so its lost health can serve as a count
        // of hits.
        var enemy = field.Send("zombie", archer.Position.X + away, health: 1e6f);
        enemy.Movement.Enabled = false;
        field.Run(16);
        var pause = field.Data.configs.GetUnitConfig(type)!.combat_params.attack_speed;
        // Lost health divided by the damage of one shot gives the number of hits in 16 seconds.
        // With a pause of 2 seconds, between 4.8 and 11 hits would pass, so the archer may lose
        // some time but cannot shoot much faster than his weapon allows.
        Assert.InRange((1e6f - enemy.Health) / archer.AttackType!.Damage, 0.6f * 16 / pause, 16 / pause + 3);
        // The sign of the X scale is the side the archer faces: an enemy at -9 requires -1.
        Assert.Equal(float.Sign(away), archer.Transform.LocalScale.X);
    }

    [Fact]
    public void Shoots_while_it_retreats_with_the_hero()
    {
        using var field = Village.InPeace();
        field.GoTo(90);
        var archer = field.Spawn("archer", 90);
        field.Press(Key.W);
        field.World.Input.Press(Key.A);
        field.Run(1);
        // The enemy stands on the right while A drives the hero to the left, so the archer has to
        // shoot against the direction of his retreat.
        field.Send("zombie", archer.Position.X + 4, health: 1e6f).Movement.Enabled = false;
        // RunUntil stops as soon as a projectile exists, so the direction below is read while he
        // is shooting and not after he has stopped.
        Assert.True(field.RunUntil(() => field.World.Scenes.Active.Find<Projectile>() is not null, limit: 2));
        Assert.Equal(MovementDirection.Left, archer.Movement.Direction);
    }

    [Theory]
    [InlineData("archer", "right", -3)]
    [InlineData("crossbowman", "right", 1)]
    [InlineData("archer", "left", 3)]
    [InlineData("archer", "right", -3, "barricade-right-1", "barricade-right-2", "bow_production-1", "forge-1")]
    [InlineData("crossbowman", "right", 1, "barricade-right-1", "barricade-right-2")]
    [InlineData("crossbowman", "left", 2, "barricade-left-1", "barricade-left-2", "fork_production-1")]
    [InlineData("archer", "left", 0, "barricade-left-1", "barricade-left-2")]
    public void Climbs_the_tower_to_which_it_is_sent_and_is_saved_there(string type, string side, float from, params string[] others)
    {
        using var field = Village.InPeace();
        var tower = field.Town[$"tower-{side}-1"];
        foreach (var building in others.Select(id => field.Town[id]).Append(tower))
        {
            // A building that already stands is skipped, because another upgrade would raise its
            // level and change the case under test.
            if (building.level > 0) continue;
            building.StartUpgrade();
            building.upgradesModule.FinishBuilding();
        }
        field.GoTo(tower.Position.X + from);
        var archer = field.Spawn(type, tower.Position.X + from);
        field.Press(Key.W);
        field.Run(2);
        field.Press(Key.S);
        field.Run(4);
        Assert.True(archer.OnBase);
        // The road lies at Y -4, so this demands a height of more than 3 above it, besides the
        // OnBase flag.
        Assert.True(archer.Position.Y > -1);
        // The attachment is read only after saving, since the test is about what a saved game
        // would hold.
        field.Save();
        var place = archer.stateData!.group_attachment;
        Assert.Equal(("archer_post", $"tower-{side}-1"), (place.attachment_type, place.attach_target_id));

        // Death must bring the body down to the road and also release the place on the tower, or
        // nobody could take it afterwards.
        archer.ReceiveDamage(1e6f, DamageType.Default);
        field.Run(1);
        Assert.Equal(-4, archer.Position.Y, tolerance: 0.6f);
        Assert.False(tower.archerDefencePos!.hasShooters);
    }

    /// <summary>The outer towers stand behind the outer walls, which have to be built first.</summary>
    [Theory]
    [InlineData("left")]
    [InlineData("right")]
    public void A_watchtower_holds_one_more_archer_with_each_level(string side)
    {
        using var field = Village.InPeace();
        new MoreTowersUpgrade { _towersBuildPlaces = field.Town.OuterTowers }.Show();
        field.Run(0.1f);
        Build(field.Town[$"barricade-{side}-2"]);
        var tower = field.Town[$"tower-{side}-2"];
        var archers = new List<UnitObject>();
        for (var level = 1; level <= 3; level++)
        {
            // Each pass raises the tower by one level and adds one archer, so in pass 2 two
            // archers must be up on a tower of level 2.
            Build(tower);
            field.GoTo(tower.Position.X);
            archers.Add(field.Spawn("archer", tower.Position.X));
            // All archers had to come down during the upgrade.
            field.Press(Key.W);
            field.Run(2);
            // One press of S is made for each archer, those of earlier passes included.
            for (var i = 0; i < level; i++) field.Press(Key.S);
            field.Run(4);
            Assert.Equal((level, level), (tower.level, archers.Count(static archer => archer.OnBase)));
        }

        static void Build(Building building)
        {
            building.StartUpgrade();
            building.upgradesModule.FinishBuilding();
        }
    }

    [Theory]
    [InlineData("barricade-left-1", 1)]
    [InlineData("barricade-right-1", -2)]
    [InlineData("tower-left-1", 1)]
    [InlineData("tower-right-1", 0)]
    public void Reaches_its_post_quickly_from_every_place_in_the_row(string post, float from)
    {
        using var field = Village.InPeace();
        var building = field.Town[post];
        if (building.level == 0)
        {
            building.StartUpgrade();
            building.upgradesModule.FinishBuilding();
        }
        field.Run(1);
        // The only archer takes each of the six places in turn among woodcutters, so that his
        // place in the row cannot decide whether he arrives within 5 seconds.
        for (var place = 0; place < 6; place++)
        {
            field.GoTo(building.Position.X + from);
            var row = Enumerable.Range(0, 6).Select(i => field.Spawn(i == place ? "archer" : "woodcutter", building.Position.X + from)).ToArray();
            // Adding the pigs directly instead of calling them with W fixes their order, so that
            // index i in the array is also the order of joining.
            foreach (var pig in row) field.Squad.TryAddToBack(pig);
            field.Run(2);
            field.Press(Key.S);
            field.Run(5);
            Assert.True(row[place].OnBase, $"place {place + 1}");
            // The whole row is erased before the next pass; otherwise the last archer would still
            // hold the post and the squad would not start empty.
            foreach (var pig in row) field.Troop.Units.EraseUnit(pig);
            field.Run(0.1f);
        }
    }

    [Fact]
    public void A_veteran_has_the_damage_of_the_tower_while_on_it_and_his_own_afterwards()
    {
        // The callback prepares the saved town, so the two veterans are already assigned to the
        // tower when the scene starts.
        using var field = Village.InPeace(static town =>
        {
            town.Save("tower-left-1", 2, 350, "Idle");
            foreach (var (type, rank) in ((string, string)[])[("archer", "0 1"), ("crossbowman", "4 0")])
            {
                var record = town.Map.units.initNewUnitStateData(type, -20, invokeRecruitChange: false);
                record.state_arguments["rank"] = rank;
                (record.group_attachment.attachment_type, record.group_attachment.attach_target_id) = ("archer_post", "tower-left-1");
            }
        });
        field.Run(0.5f);
        var post = field.Town["tower-left-1"].archerDefencePos!;
        // ToArray fixes the selection now. A lazy query would look at OnBase again after
        // UnEquipAll and find other units.
        var shooters = field.World.Scenes.Active.FindAll<Defender>().Where(static unit => unit.OnBase).ToArray();
        Assert.Equal([16, 16], Damage());

        // An archer that becomes a veteran on the tower keeps the tower's damage.
        foreach (var shooter in shooters) shooter.Get<UnitsRank>()!.AdvanceRank();
        Assert.Equal([16, 16], Damage());
        post.UnEquipAll();
        Assert.Equal([TroopValues.VeteransArrow, TroopValues.VeteransBolt], Damage());

        // Sorting makes the result independent of the order in which the scene finds the shooters.
        // The expected pairs must therefore be in ascending order too.
        float[] Damage() => [.. shooters.Select(static shooter => shooter.AttackType!.Damage).Order()];
    }

    [Fact]
    public void Takes_a_walk_by_day_and_stands_still_at_night()
    {
        using var field = Village.InPeace();
        var archer = field.Spawn("archer", 10);
        field.Run(8);
        Assert.NotEqual(10, archer.Position.X);
        field.GoToHour(19);
        // These 8 seconds let him finish a walk begun before nightfall; only then must his X stay
        // exactly equal for 40 seconds.
        field.Run(8);
        var x = archer.Position.X;
        field.Run(40);
        Assert.Equal(x, archer.Position.X);
    }

    [Fact]
    public void Is_free_again_after_enemies_have_interrupted_an_order()
    {
        using var field = Village.InPeace();
        var archer = field.Spawn("archer", 40);
        archer.SetWorkZone(field.World.Scenes.Active.Find<RecyclerInteractionZone>()!);
        var enemy = field.Send("zombie", 46, health: 1e6f);
        Assert.True(field.RunUntil(() => archer.DefendingWalls, limit: 5));
        enemy.ReceiveDamage(1e7f, DamageType.Default);
        Assert.True(field.RunUntil(() => !archer.DefendingWalls, limit: 60));
        // The order given before the attack must be gone, not resumed, once the defence has ended.
        Assert.False(archer.HasWorkZone);
    }
}
