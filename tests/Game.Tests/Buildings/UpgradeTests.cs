/*
 * Checks how gifts are offered, chosen and applied, and when their effect ends. The tests of the
 * chest and the cards use the whole game or a single page with real input. The others build a
 * village with WithGifts and own an upgrade directly through Choose, which skips chest and cards,
 * and then measure units, arrows, tar or room. Values are read before the upgrade, so the expected
 * results are factors of them and not fixed numbers.
 */
namespace Fenholt.Tests;

public class UpgradeTests
{
    [Fact]
    public void The_chest_of_the_second_day_offers_one_of_two_upgrades()
    {
        using var game = new PlayedGame(day: 1);
        var (hero, upgrades, clock) = (game.Scene.Find<Player>()!, game.Scene.Find<UpgradesManager>()!, game.Scene.Find<DayNightCycle>()!);
        game.Run(0.5f);
        hero.movement.Position = game.Scene.Find<GiftChest>()!.Position;
        game.Run(0.2f);
        Hold(Key.F);
        Assert.True(game.RunUntil(() => upgrades.SelectionProccess, limit: 2.2f));
        // One press too many at the chest must not choose a card.
        Hold(Key.F);
        game.Run(1.2f);
        Assert.True(upgrades.SelectionProccess);
        // While the cards are open, time almost stands still; it is back at 1 after the choice.
        Assert.Equal(0.001f, game.World.Time.Scale);

        // Remembered before D is pressed, to show that the key moves the choice and that neither
        // the hero nor the clock moves with it.
        var (hour, place) = (clock.dayTime, hero.Position);
        Hold(Key.D);
        Hold(Key.D);
        Assert.True(upgrades.currentTooltip!.IsRight);
        game.Run(1);
        Assert.Equal((hour.H, hour.M, place), (clock.dayTime.H, clock.dayTime.M, hero.Position));
        Hold(Key.F);
        Hold(Key.F);
        // The right card was marked, so the tar is taken and the fire arrows on the left are not.
        Assert.Equal((true, false), (upgrades.CheckForUpgrade<TarUpgrade>()!.isUpgraded, upgrades.CheckForUpgrade<FireArrowUpgrade>()!.isUpgraded));
        Assert.Equal((false, 1), (upgrades.SelectionProccess, game.World.Time.Scale));

        game.Run(3);
        // The chest is empty now: F must not open another choice or leave a tooltip behind, and D
        // moves the hero again.
        Hold(Key.F);
        Assert.Equal((false, 0), (upgrades.SelectionProccess, game.Scene.FindAll<UpgradeTooltip>(includeInactive: true).Count));
        Hold(Key.D);
        Assert.True(hero.Position.X > place.X);

        // The pause after the release makes each call a separate press, so two calls in a row
        // count as two.
        void Hold(Key key)
        {
            game.World.Input.Press(key);
            game.Run(0.2f);
            game.World.Input.Release(key);
            game.Run(0.1f);
        }
    }

    [Fact]
    public void The_lid_of_the_chest_closes_while_a_gift_is_left()
    {
        using var game = new PlayedGame(day: 7);
        var (chest, upgrades) = (game.Scene.Find<GiftChest>()!, game.Scene.Find<UpgradesManager>()!);
        // There are two gifts. After the first the lid shuts, and after the last it stays lifted.
        foreach (var then in (string[])["Shut", "Lift"])
        {
            game.Run(1);
            chest.Open();
            game.Run(1);
            Assert.Equal("Lift", chest.Require<Animator>().StateOf().Name);
            upgrades.HideInfo();
            game.Run(1);
            Assert.Equal(then, chest.Require<Animator>().StateOf().Name);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_card_can_be_taken_with_the_pointer_and_with_the_usual_keys(bool isPointed)
    {
        using var page = new OpenPage("window-gifts-2");
        page.Run(1);
        var stamina = page.Find<EnduranceController>().EnduranceProgress;
        var before = stamina.SecondsUntilEmpty;
        if (isPointed)
        {
            page.Click(page.Find<UpgradeTooltip>().RightUpgradeButton);
        }
        else
        {
            page.Tap(Key.Right);
            page.Tap(Key.Enter);
            page.Tap(Key.Enter);
        }
        page.Run(1);
        // Both ways must take the right card, which makes the stamina last 1.5 times as long: 10
        // seconds would become 15. The other card must stay untaken.
        Assert.Equal(before * 1.5f, stamina.SecondsUntilEmpty);
        Assert.False(page.Find<UpgradesManager>().CheckForUpgrade<UnitQualityUpgrade>()!.isUpgraded);
    }

    [Fact]
    public void Better_tools_improve_present_and_later_units()
    {
        using var field = WithGifts();
        var first = (WorkerUnit)field.Spawn("woodcutter", 5);
        // The unit gets a moment to start before its attack and speed are read.
        field.Run(0.1f);
        var (damage, speed) = (first.AttackType!.Damage, first.buildingSpeedCoef);
        Choose<UnitQualityUpgrade>(field);
        var second = (WorkerUnit)field.Spawn("woodcutter", 8);
        field.Run(0.1f);
        // The first unit was there before the upgrade and the second came after it. Both must have
        // the factors exactly once.
        foreach (var unit in (WorkerUnit[])[first, second]) Assert.Equal((damage * 1.3f, speed * 1.5f), (unit.AttackType!.Damage, unit.buildingSpeedCoef));
    }

    [Fact]
    public void Arrows_are_better_until_the_level_ends()
    {
        // Declared outside the block because the next village is compared with it after the first
        // one is gone.
        float plain;
        using (var field = WithGifts())
        {
            plain = Shoot(field).damage;
            Choose<FireArrowUpgrade>(field);
            Choose<UnitQualityUpgrade>(field);
            var shot = Shoot(field);
            Assert.IsType<FireArrow>(shot);
            // With both upgrades owned, the damage is 1.3 times the plain one, while the fire
            // arrow shows in the type.
            Assert.Equal(plain * 1.3f, shot.damage, tolerance: 0.001f);
        }
        using var next = WithGifts();
        Assert.Equal((typeof(Projectile), plain), (Shoot(next).GetType(), Shoot(next).damage));

        static Projectile Shoot(Village field)
        {
            // The arrows already in the scene are noted first, so that the new one can be told
            // from them. Single fails if the shot made none or several.
            var before = field.World.Scenes.Active.FindAll<Projectile>();
            field.Town.MainHall.Object.GetBelow<RangedAttack>(includeInactive: true)!.CreateProjectileAndSetStats();
            return field.World.Scenes.Active.FindAll<Projectile>().Except(before).Single();
        }
    }

    [Fact]
    public void Tar_burns_in_front_of_a_wall_that_is_about_to_fall()
    {
        using var field = WithGifts(static town => town.Save("barricade-right-2", level: 0, hp: 0, "NotConstructed"));
        var (wall, plot) = (field.Town["barricade-right-1"], field.Town["barricade-right-2"]);
        Choose<TarUpgrade>(field);
        // A site without a wall gets no tar pit.
        Assert.Null(plot.Object.GetBelow<TarPit>());
        var pit = wall.Object.GetBelow<TarPit>()!;
        var zombie = field.Send("zombie", pit.Position.X, health: 1e6f);
        zombie.Movement.Enabled = false;

        // This leaves 40 percent of the health, which is not yet low enough. The next hit leaves
        // 20 percent, and then the tar burns and sets the zombie in it on fire.
        wall.ReceiveDamage(wall.integrity.maxHp * 0.6f, DamageType.Crushing);
        field.Run(0.1f);
        Assert.False(pit.IsBurning);
        wall.ReceiveDamage(wall.integrity.maxHp * 0.2f, DamageType.Crushing);
        field.Run(0.1f);
        Assert.True(pit.IsBurning && zombie.IsBurning);
    }

    [Fact]
    public void The_upgrade_of_the_caravan_works_twice()
    {
        using var field = WithGifts();
        var upgrade = field.Town.Upgrades.CheckForUpgrade<CaravanAndTentUpgrade>()!;
        Assert.False(upgrade.ValidateAndSpendUpgrade);
        upgrade.Upgrade();
        // Reading the property uses the upgrade up, so the three reads give different results: two
        // uses are there, the third finds none.
        Assert.Equal([true, true, false], [upgrade.ValidateAndSpendUpgrade, upgrade.ValidateAndSpendUpgrade, upgrade.ValidateAndSpendUpgrade]);
        // An upgrade is found by its own type; asking for the base type finds nothing.
        Assert.Null(field.Town.Upgrades.CheckForUpgrade<UpgradeHolder>());
    }

    [Fact]
    public void An_upgraded_tent_has_room_for_one_more_until_the_next_day()
    {
        // Disposed of by hand and not with using, because the last check looks at the map after
        // the end of the level.
        var field = WithGifts(static village => village.Save("tent-left-1", 1, 150, "Idle"));
        var room = field.Map.units.maxUnitsCount;
        Choose<CaravanAndTentUpgrade>(field);
        Choose<CaravanAndTentUpgrade>(field);
        // Choosing the upgrade twice still gives one more place, in the map's data and in the
        // limit for recruits alike.
        Assert.Equal((room + 1, room + 1), (field.Map.units.maxUnitsCount, field.Game.Pigs.maxRecruitCount.Count));
        field.Dispose();
        Assert.Equal(room, field.Map.units.maxUnitsCount);
    }

    [Fact]
    public void A_choice_between_two_owned_upgrades_is_skipped()
    {
        using var game = new PlayedGame(day: 4);
        var upgrades = game.Scene.Find<UpgradesManager>()!;
        upgrades.StartSeries(from: 3);
        var (first, second) = (upgrades.currentBranch!, upgrades.upgradeTree!.branches[1]);
        upgrades.HideInfo();
        // Nothing of this pair is owned yet, so closing the cards must not move on to the next
        // one.
        Assert.Same(first, upgrades.currentBranch);
        first.LeftUpgrade.Upgrade();
        first.RightUpgrade.Upgrade();
        // Both sides are owned now, so there is nothing left to choose and the second branch
        // follows.
        upgrades.HideInfo();
        Assert.Same(second, upgrades.currentBranch);
    }

    /// <summary>
    /// Creating the Gifts is enough to fill the town's upgrades, so the object is not kept. It
    /// happens before the caller's own preparation.
    /// </summary>
    static Village WithGifts(Action<Village>? prepare = null) => Village.WithoutHero(field =>
    {
        _ = new Gifts(field.Town.Upgrades, field.Hero);
        prepare?.Invoke(field);
    });

    static void Choose<T>(Village field) where T : UpgradeHolder => field.Town.Upgrades.CheckForUpgrade<T>()!.Upgrade();
}
