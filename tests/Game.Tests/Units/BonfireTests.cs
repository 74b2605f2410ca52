/*
 * Exercises the bonfire: the room it adds for pigs, its link to a wall, its seats and the healing
 * or faster recovery beside it. Tests place units or the hero near field.Troop.Fire, run the
 * simulation and compare the OnBonfire flag of the units with the slots in recruitsWarming. A call
 * by the hero, a flight from enemies and a reload of the day are the events that empty or fill the
 * seats.
 */
namespace Fenholt.Tests;

public class BonfireTests
{
    [Fact]
    public void The_first_fire_of_a_set_makes_room_for_two_more_pigs_in_all_counts()
    {
        using var field = Village.InPeace();
        var (game, units) = (field.Rules.GameManager, field.Map.units);
        field.Run(0.2f);
        Assert.Equal((true, 12, 12, false), (field.Try.bonfire_lit, units.maxUnitsCount, game.Pigs.maxRecruitCount.Count, game.Pigs.IsRecruitCapacityFull));
        // The fire is already lit here. Lighting it again must not add room a second time, so the
        // limit stays at 12.
        field.Troop.Fire.Require<Bonfire>().EnableFire();
        Assert.Equal(12, units.maxUnitsCount);
        while (units.unitsCount < 12) units.initNewUnitStateData("woodcutter", 0, invokeRecruitChange: true);
        Assert.True(game.Pigs.IsRecruitCapacityFull);
    }

    [Fact]
    public void It_goes_out_when_its_wall_falls_but_not_during_an_upgrade()
    {
        using var field = Village.InPeace(static village => village.Try.barricade_revived = true);
        var (fire, wall) = (field.Troop.Fire.Require<Bonfire>(), field.Town["barricade-left-1"]);
        // The link to the wall is set by hand, so the test knows which wall has to put this fire
        // out.
        fire.Require<BonfireActive>()._correspondingBarricade = wall;
        field.Run(0.2f);
        Assert.Equal((true, true, true), Burns());
        wall.StartUpgrade();
        field.Run(0.2f);
        Assert.Equal((true, true, true), Burns());
        wall.upgradesModule.FinishBuilding();
        // The upgrade is completed first, so what puts out the fire is the fall of the wall and
        // not the building work tested above.
        wall.ReceiveDamage(99999, DamageType.Crushing);
        field.Run(0.2f);
        Assert.Equal((false, false, false), Burns());

        (bool, bool, bool) Burns() => (fire.bonfireLight.Enabled, fire.crackle.IsPlaying, fire.particles.All(static effect => effect.IsEmitting));
    }

    [Fact]
    public void Seats_four_idle_pigs_and_heals_them_until_they_are_called()
    {
        using var field = Village.InPeace();
        var fire = field.Troop.Fire;
        UnitObject[] pigs = [.. Enumerable.Range(0, 5).Select(i => field.Spawn("woodcutter", fire.Position.X + i - 2))];
        foreach (var pig in pigs) pig.Health = 20;
        field.Run(6);
        var seated = pigs.Where(pig => pig.OnBonfire).ToArray();
        // Rounding the positions and counting distinct ones shows that the four seated pigs do not
        // share a place.
        Assert.Equal(4, seated.Select(pig => MathF.Round(pig.Position.X)).Distinct().Count());
        Assert.Equal(4, seated.Length);
        // All five must gain 10 to 25 points from 20, including the one that found no seat.
        Assert.All(pigs, pig => Assert.InRange(pig.Health, 30, 45));

        field.GoTo(fire.Position.X);
        field.Press(Key.W);
        field.Run(0.1f);
        Assert.All(pigs, pig => Assert.Equal((true, false), (pig.Occupied, pig.OnBonfire)));
        Assert.All(fire.Require<Bonfire>().recruitsWarming, Assert.Null);

        // Pigs below ground do not come to the fire.
        var prisoner = field.Spawn("woodcutter", -30);
        prisoner.InDungeon = true;
        // The fire is asked directly to take the prisoner, so the refusal does not depend on
        // whether he would have walked there.
        fire.Require<Bonfire>().WarmRecruit(prisoner);
        Assert.Null(prisoner.Keeper);

        // The next pig takes a seat that has become free.
        field.Spawn("woodcutter", fire.Position.X + 1);
        field.GoTo(40);
        field.Run(4);
        Assert.Single(fire.Require<Bonfire>().recruitsWarming, unit => unit is not null);
    }

    [Fact]
    public void An_idle_pig_goes_to_the_fire_after_the_player_returns_to_a_day()
    {
        using var yesterday = Village.WithoutHero();
        // Only the ids are kept, because the second village creates its own objects for the same
        // units.
        var (idle, worker) = (yesterday.Spawn("woodcutter", 9).unitID, yesterday.Spawn("woodcutter", 9).unitID);
        yesterday.Run(1);
        yesterday.Save();
        using var field = Village.WithoutHero(yesterday: yesterday);
        Assert.NotEqual(field[idle].Position.X, field[worker].Position.X);
        // Being busy is the one difference set between the two pigs, so it has to be what keeps
        // the worker away from the fire.
        field[worker].stateData!.isBusy = true;
        field.Run(20);
        Assert.Equal((true, false), (field[idle].OnBonfire, field[worker].OnBonfire));
    }

    [Fact]
    public void The_hero_recovers_his_endurance_faster_beside_it_even_if_he_is_not_hurt()
    {
        using var field = Village.InPeace();
        var stamina = field.Hero._enduranceController.EnduranceProgress;
        field.GoTo(field.Troop.Fire.Position.X);
        field.Run(3);
        var besideFire = RecoversInASecond();
        Assert.False(field.Hero.healParticles!.IsPlaying);
        field.GoTo(field.Troop.Fire.Position.X + 30);
        // The second measurement happens here, after the hero has moved 30 away. Beside the fire
        // he must recover at least 1.3 times as much; the upper bound 1 is a full bar.
        Assert.InRange(besideFire, 1.3f * RecoversInASecond(), 1);

        // Drains the bar to 0.1 or less before measuring, so both places start low and a full bar
        // does not cut the gain short.
        float RecoversInASecond()
        {
            while (stamina.FillAmount > 0.1f) stamina.ProgressCircle();
            var before = stamina.FillAmount;
            field.Run(1);
            return stamina.FillAmount - before;
        }
    }

    [Fact]
    public void A_villager_who_has_fled_from_it_returns_to_his_seat()
    {
        using var field = Village.WithoutHero();
        var fire = field.Troop.Fire;
        var villager = field.Spawn("villager", fire.Position.X + 1);
        field.Run(14);
        Assert.True(villager.OnBonfire);
        // An unfinished wall does not protect anything.
        field.Town["barricade-left-1"].StartUpgrade();
        var zombie = field.Send("zombie", fire.Position.X - 8);
        field.Run(3);
        // The villager must have moved at least 4 to the right of the fire, away from the zombie
        // on its left, but no farther than X 3.
        Assert.InRange(villager.Position.X, fire.Position.X + 4, 3);
        zombie.ReceiveDamage(1e6f, DamageType.Default);
        field.Run(25);
        Assert.True(villager.OnBonfire);
        Assert.Equal(fire.Position.X, villager.Position.X, 3f);
    }
}
