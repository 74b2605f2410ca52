/*
 * Checks the life of the buildings in a village: construction, upgrade, damage, repair,
 * destruction, rebuilding, and what is kept for the next day. Tests either play it through with
 * coins, key presses and builders, or call StartUpgrade and FinishBuilding to skip payment and
 * waiting. A site makes progress only through builders who were recruited and then sent by
 * GiveOrder, unless FinishBuilding ends the work. Saved days are prepared with town.Save before
 * the village loads, and SaveStateEvent writes the current state back into the buildingData of
 * each building tested.
 */
using static Fenholt.Buildings.Building.State;

namespace Fenholt.Tests;

public class BuildingTests
{
    /// <summary>
    /// Stands for the full health of the wall in the table below, where an attribute cannot read
    /// the value from the configuration. No real health is negative.
    /// </summary>
    const float Whole = -1;

    [Fact]
    public void A_tower_is_built_upgraded_repaired_and_rebuilt_for_coins_by_its_builders()
    {
        using var field = Village.WithoutHero();
        var tower = field.Town["tower-left-1"];
        var numbers = field.Data.configs.GetStrucutureConfig("tower")!;
        var levels = new List<int>();
        // Attached before the first construction, so that the list at the end covers the whole
        // life of the tower.
        tower.onLevelChanged.AddListener(levels.Add);
        Assert.Equal((NotConstructed, 0, false), (tower.state, tower.level, tower.enemyDetectionCollider!.Enabled));

        field.Coins = 100;
        field.StandBy(tower);
        field.Hero.recruitSystem.TryAddToBack(field.Spawn("woodcutter", tower.Position.X - 2));
        field.Run(1);
        field.Press(Key.F);
        // The first level costs 20, and the coins are taken at the start of the work rather than
        // at its end.
        Assert.Equal((InConstruction, 80), (tower.state, field.Coins));
        field.Hero.recruitSystem.GiveOrder();
        // A single builder needs the full building time plus the walk to the site, so the tower
        // cannot be ready one second before that time is over.
        field.Run(numbers.getLevelDataOfStructure(1)!.build_time - 1);
        Assert.Equal(InConstruction, tower.state);
        Assert.True(field.RunUntil(() => tower.state == Idle, limit: 5));
        Assert.Equal((1, 250, true), (tower.level, tower.integrity.health, tower.enemyDetectionCollider.Enabled));
        Assert.Contains(tower, field.Game.structures.allBuildings);

        // The tower's level is limited by that of the town hall.
        field.Press(Key.F);
        Assert.Equal((Idle, 80), (tower.state, field.Coins));
        // Set directly instead of upgrading the hall, which would need coins and builders of its
        // own.
        field.Map.structures.findStructureByID("townhall-1")!.level = 2;

        // The builder stays at the tower and repairs it.
        tower.ReceiveDamage(125, DamageType.Chopping);
        Assert.Equal(Repearing, tower.state);
        // The damage was half of 250, so the repair may take half of the full repair time, with 3
        // seconds to spare.
        Assert.True(field.RunUntil(() => tower.state == Idle, limit: numbers.getLevelDataOfStructure(1)!.full_repair_time / 2 + 3));
        Assert.Equal(250, tower.integrity.health);

        field.Run(1);
        field.Press(Key.F);
        Assert.Equal((InConstruction, 80 - Price()), (tower.state, field.Coins));
        tower.upgradesModule.FinishBuilding();
        Assert.Equal((Idle, 2, 350), (tower.state, tower.level, tower.integrity.health));

        tower.ReceiveDamage(1000, DamageType.Chopping);
        Assert.Equal((Destroyed, false), (tower.state, tower.enemyDetectionCollider.Enabled));
        // A destroyed tower refuses further damage and reports that by returning false.
        Assert.False(tower.ReceiveDamage(1, DamageType.Chopping));
        field.Run(1);
        field.Press(Key.F);
        // Rebuilding costs as much as the upgrade to level 2 did, hence the price is taken off
        // twice.
        Assert.Equal((InReconstruction, 80 - 2 * Price()), (tower.state, field.Coins));
        tower.upgradesModule.FinishBuilding();
        Assert.Equal((Idle, 2, 350), (tower.state, tower.level, tower.integrity.health));
        // The event passes the level counted from zero: 0 for the first level, 1 for the second,
        // and 1 again for rebuilding, which does not change the level.
        Assert.Equal([0, 1, 1], levels);
        // Finishing three times must not have entered the tower three times.
        Assert.Equal(1, field.Game.structures.allBuildings.Count(building => building == tower));

        // Reads only the first cost of level 2, so it suits levels that are paid for in a single
        // kind.
        int Price() => numbers.getLevelDataOfStructure(2)!.cost.Values.First().value;
    }

    [Fact]
    public void A_site_waits_for_builders_and_two_are_twice_as_fast()
    {
        using var field = Village.WithoutHero();
        var tent = field.Town["tent-left-1"];
        field.StandBy(tent);
        foreach (var x in (float[])[-33, -32])
            field.Hero.recruitSystem.TryAddToBack(field.Spawn("woodcutter", x));
        tent.StartUpgrade();
        field.Run(5);
        var room = field.Map.units.maxUnitsCount;
        // Both builders are only recruited and have no order yet, so the five seconds must not
        // count.
        Assert.Equal(15, tent.upgradesModule.buildingTimeRemains);

        // Each order sends one builder, so two builders need two calls.
        field.Hero.recruitSystem.GiveOrder();
        field.Hero.recruitSystem.GiveOrder();
        // Waits until both are at work, because the time they need for the walk is not part of the
        // check.
        Assert.True(field.RunUntil(() => tent.upgradesModule.buildZone!.buildPower == 2, limit: 5));
        // Two builders need 15 / 2 = 7.5 seconds, so the tent must be unfinished after 6.5 and
        // ready at most 3 seconds later. A single builder would still be at work then.
        field.Run(6.5f);
        Assert.Equal(InConstruction, tent.state);
        Assert.True(field.RunUntil(() => tent.state == Idle, limit: 3));
        Assert.Equal(room + 2, field.Map.units.maxUnitsCount);
    }

    [Fact]
    public void No_repairs_while_enemies_are_near()
    {
        using var field = Village.WithoutHero();
        var wall = field.Town["barricade-right-1"];
        wall.ReceiveDamage(30, DamageType.Chopping);
        var enemy = field.Send("zombie", wall.Position.X + 6, health: 1e6f);
        // Keeps the enemy at its distance of 6, where it can prevent repairs without damaging the
        // wall and spoiling the comparison.
        enemy.Movement.Enabled = false;
        field.Spawn("woodcutter", wall.Position.X - 2);
        field.Run(2);
        Assert.Equal(wall.integrity.maxHp - 30, wall.integrity.health);

        enemy.Movement.Enabled = true;
        // More than the enemy's health of a million, so it dies from this one blow and the waiting
        // builder can begin.
        enemy.ReceiveDamage(1e7f, DamageType.Default);
        Assert.True(field.RunUntil(() => wall.state == Idle, limit: 10));
    }

    /// <summary>
    /// A standing wall saved with no health comes back with 1 and under repair, while a destroyed
    /// one stays at 0. An unknown state name counts as Idle. Unfinished work keeps its remaining
    /// seconds.
    /// </summary>
    [Theory]
    [InlineData("Idle", 500, 0, Idle, Whole)]
    [InlineData("Idle", 0, 0, Repearing, 1)]
    [InlineData("Repearing", 120, 0, Repearing, 120)]
    [InlineData("Repearing", 0, 0, Repearing, 1)]
    [InlineData("Destroyed", 0, 0, Destroyed, 0)]
    [InlineData("InReconstruction", 0, 7, InReconstruction, 0)]
    [InlineData("InConstruction", 400, 7, InConstruction, 400)]
    [InlineData("Gone", 500, 0, Idle, Whole)]
    public void A_wall_keeps_its_state_until_the_next_day(string saved, int hp, int seconds, Building.State state, float health)
    {
        using var field = Village.WithoutHero(town => town.Save("barricade-left-1", 1, hp, saved, seconds));
        var wall = (BuildingBarricade)field.Town["barricade-left-1"];
        if (health == Whole) health = wall.integrity.maxHp;
        Assert.Equal((state, health, seconds), (wall.state, wall.integrity.health, wall.upgradesModule.buildingTimeRemains));
        // Only a wall that is whole or under repair holds enemies up. The barrier, its detection
        // collider and the number of active barricades must agree on that.
        var holds = state is Idle or Repearing;
        Assert.Equal((holds, holds), (wall.barricadeActive, wall.enemyDetectionCollider!.Enabled));
        Assert.Equal(holds ? 1 : 0, field.Game.structures.leftSide.activeBarricadesCount);

        // Loading must not count as damage.
        wall.DealTenPercentDamage();
        field.Bus.PostEvent(new SaveStateEvent());
        // A tenth of the full health is taken off, but the saved value stops at 0, as for a wall
        // that was loaded with 1.
        Assert.Equal(MathF.Max(health - wall.integrity.maxHp / 10, 0), wall.buildingData!.hp);
        Assert.Equal(seconds, wall.buildingData.build_time_remains);
    }

    [Fact]
    public void Fractions_of_health_and_building_time_are_saved_as_one()
    {
        using var field = Village.WithoutHero();
        var (wall, tower) = (field.Town["barricade-left-1"], field.Town["tower-left-1"]);
        // Leaves half a point of health, which would become 0 if the saved whole number were cut
        // off.
        wall.ReceiveDamage(wall.integrity.maxHp - 0.5f, DamageType.Chopping);
        tower.StartUpgrade();
        // Six calls bring the remaining time down to the last second without finishing the tower.
        for (var i = 0; i < 6; i++) tower.upgradesModule.SpeedUpBuilding();
        field.Bus.PostEvent(new SaveStateEvent());
        Assert.Equal((1, 1), (wall.buildingData!.hp, tower.buildingData!.build_time_remains));

        // A later construction takes the full time again.
        tower.upgradesModule.FinishBuilding();
        tower.StartUpgrade();
        // The countdown must begin anew for the second level and not go on from the remainder of
        // the first.
        Assert.Equal(25, tower.upgradesModule.buildingTimeRemains);
    }

    [Fact]
    public void A_destroyed_site_releases_its_builders()
    {
        using var field = Village.WithoutHero(town => town.Save("tower-left-1", 1, 250, "Idle"));
        var tower = field.Town["tower-left-1"];
        field.StandBy(tower);
        field.Hero.recruitSystem.TryAddToBack(field.Spawn("woodcutter", tower.Position.X - 2));
        tower.StartUpgrade();
        field.Run(1);
        field.Hero.recruitSystem.GiveOrder();
        // Fetched before the blow, so that the test still holds the site after the tower is
        // destroyed.
        var site = tower.upgradesModule.buildZone!;
        Assert.True(field.RunUntil(() => site.buildPower == 1, limit: 5));

        tower.ReceiveDamage(1e6f, DamageType.Crushing);
        Assert.Equal((0, false), (site.buildPower, site.available));
        // Longer than the 25 seconds that level 2 takes, so work that went on unseen would have
        // raised the level by now.
        field.Run(60);
        Assert.Equal((Destroyed, 1), (tower.state, tower.level));
        Assert.False(site.scaffoldsObject!.Active);
    }

    [Fact]
    public void The_next_level_waits_for_other_buildings()
    {
        using var field = Village.WithoutHero();
        var wall = field.Town["barricade-left-1"];
        Assert.False(wall.upgradesModule.CheckNextLevelUpgradeRequirements(field.Map.structures));
        var (room, news) = (field.Map.units.maxUnitsCount, 0);
        // Adding up the level instead of counting calls checks two things at once: a sum of 2 fits
        // one event raised when the level was already 2.
        field.Game.OnNextGameStateLevel += () => news += field.Game.GameStateLevel;
        field.Town.MainHall.StartUpgrade();
        field.Town.MainHall.upgradesModule.FinishBuilding();
        Assert.True(wall.upgradesModule.CheckNextLevelUpgradeRequirements(field.Map.structures));
        Assert.Equal((room + 2, 2), (field.Map.units.maxUnitsCount, news));
    }

    [Fact]
    public void The_forge_extends_the_town()
    {
        // A forge that was built on an earlier day must light the lamp on loading, without being
        // finished again. This village is disposed of before the next one is created.
        using (var old = Village.WithoutHero(town => town.Save("forge-1", 1, 250, "Idle"))) Assert.True(Lamp(old).Active);

        using var field = Village.WithoutHero();
        Assert.False(Lamp(field).Active);
        field.Town["forge-1"].StartUpgrade();
        // Starting the work is not enough, the lamp waits for its end.
        Assert.False(Lamp(field).Active);
        field.Town["forge-1"].upgradesModule.FinishBuilding();
        Assert.True(Lamp(field).Active);

        static SceneObject Lamp(Village town) => town.World.Scenes.Find<TownExpandModule>()!.thingsThatActivatesOnExpand[0];
    }

    /// <summary>The pieces move to places that are defined in the code and must match the pivots of the drawing.</summary>
    [Fact]
    public void Scaffolds_are_assembled_as_they_are_drawn()
    {
        var art = TestRun.OpenArt();
        foreach (var drawing in new[] { Scenes.ScaffoldTemplate.Low, Scenes.ScaffoldTemplate.High })
            Assert.Equal(art.File(drawing.Figure).Parts.Select(part => part.Pivot), drawing.Places);

        using var field = Village.WithoutHero();
        var tower = field.Town["tower-left-1"];
        tower.StartUpgrade();
        var scaffolds = tower.upgradesModule.buildZone!.buildScaffolds;
        // The order matters: piece i is compared with place i below, so the assembled pieces come
        // first and the remaining sprites after them.
        var pieces = scaffolds.scaffolds.Concat(scaffolds.nonAssembleSprites).ToArray();
        // The pieces fade in, and full opacity tells that the last one has appeared. The following
        // 3 seconds let them settle.
        Assert.True(field.RunUntil(() => pieces.All(piece => piece.Color.A == 1), limit: 4));
        field.Run(3);
        for (var i = 0; i < pieces.Length; i++)
        {
            // Completes the shaking that the builders cause.
            pieces[i].Transform.CompleteTweens();
            Assert.Equal(Scenes.ScaffoldTemplate.High.Places[i], pieces[i].Transform.LocalPosition.AsVector2(), (a, b) => (a - b).Length() < 1e-3f);
        }
    }

    [Fact]
    public void Banners_appear_one_by_one_after_an_upgrade_of_the_town_hall()
    {
        using var town = Village.WithoutHero();
        var banners = town.World.Scenes.Find<ShowsInTurn>()!._levelObjects;
        Assert.Equal(0, Up());
        town.Town.MainHall.StartUpgrade();
        town.Run(0.1f);
        // The start of the upgrade must not bring out any banner.
        Assert.Equal(0, Up());
        town.Town.MainHall.upgradesModule.FinishBuilding();
        town.Run(0.1f);
        Assert.Equal(1, Up());
        // The first banner comes straight after the upgrade and the second within another 0.6
        // seconds, which tells a sequence from showing them together.
        town.Run(0.6f);
        Assert.Equal(2, Up());
        town.Run(2 * 0.6f);
        Assert.Equal(banners.Length, Up());

        int Up() => banners.Count(static banner => banner.Active);
    }

    [Fact]
    public void A_tent_makes_room_each_time_it_is_finished()
    {
        using var field = Village.WithoutHero(town => town.Save("tent-left-1", 1, 150, "Idle"));
        // The room is read before the tent falls, so the first check covers destruction and
        // rebuilding together and expects 2 more places in the end. The upgrade then adds another
        // 2.
        var (tent, room) = (field.Town["tent-left-1"], field.Map.units.maxUnitsCount);
        tent.ReceiveDamage(1e6f, DamageType.Crushing);
        tent.ReconstructDestroyedBuilding();
        tent.upgradesModule.FinishBuilding();
        Assert.Equal((Idle, room + 2), (tent.state, field.Map.units.maxUnitsCount));
        tent.StartUpgrade();
        tent.upgradesModule.FinishBuilding();
        Assert.Equal(room + 4, field.Map.units.maxUnitsCount);
    }

    [Fact]
    public void The_recycler_heals_the_hero_and_pigs_beside_it()
    {
        using var field = Village.WithoutHero();
        var pig = field.Spawn("woodcutter", field.Town["unit_return-1"].Position.X + 1);
        field.StandBy(field.Town["unit_return-1"]);
        // Lets the village settle before both health values are set, so that the 2 seconds below
        // are measured from known numbers.
        field.Run(0.1f);
        (field.Hero.Health, pig.Health) = (100, 20);
        field.Run(2);
        Assert.True(field.Hero.Health > 108);
        // A gain of 6 to 10 in 2 seconds means 3 to 5 points per second for the pig, while the
        // hero must gain more than 4 per second.
        Assert.InRange(pig.Health, 26, 30);
    }

    /// <summary>An upgrade shows the places. Once a tower has been built there, it stays on all later days.</summary>
    [Fact]
    public void Hidden_towers_can_be_shown_and_built_and_are_saved()
    {
        using var field = Village.WithoutHero();
        var tower = field.Town["tower-left-2"];
        Assert.False(tower.Object.Active);
        // Created by hand with the outer towers, so the test does not depend on how upgrades are
        // offered to the player.
        new MoreTowersUpgrade { _towersBuildPlaces = field.Town.OuterTowers }.Show();
        field.Run(0.1f);
        field.Coins = 20;
        field.StandBy(tower);
        field.Run(1);
        field.Press(Key.F);
        Assert.Equal((Building.State.InConstruction, 0), (tower.state, field.Coins));
        tower.upgradesModule.FinishBuilding();
        field.Bus.PostEvent(new SaveStateEvent());
        // Loads the village from what the event has just saved in the first one.
        using var tomorrow = Village.WithoutHero(yesterday: field);
        tomorrow.Run(0.1f);
        // Both places had been shown, but only the left one was built on, so the right one is
        // hidden again.
        Assert.Equal((true, false), (tomorrow.Town["tower-left-2"].Object.Active, tomorrow.Town["tower-right-2"].Object.Active));
        // The tower must also work as a building on the new day and not merely be visible.
        tomorrow.Town["tower-left-2"].ReceiveDamage(1e6f, DamageType.Crushing);
        Assert.Equal(Building.State.Destroyed, tomorrow.Town["tower-left-2"].state);
    }
}
