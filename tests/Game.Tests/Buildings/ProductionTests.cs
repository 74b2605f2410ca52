/*
 * Checks how a workplace takes in pigs, makes tools and turns later recruits into other units for
 * a tool and coins. Most tests begin with Open, which saves an idle bow workshop and puts the hero
 * beside it, and then use Send to give him recruits and one order. They wait until the workshop is
 * active before they count working time, because the walk there takes a while. Several tests save
 * the village and open a second one with the first as yesterday, to see whether worker, product
 * and progress survive.
 */
namespace Fenholt.Tests;

public class ProductionTests
{
    /// <summary>
    /// Seconds of work for one bow. The tests stay a second away from it on either side: after 19
    /// there is no bow yet, after 21 there is one.
    /// </summary>
    const float BowTime = 20;

    [Fact]
    public void The_first_pig_works_inside_and_the_next_becomes_an_archer_for_a_bow_and_coins()
    {
        using var field = Open(out var archery);
        field.Coins = 20;
        Send(field, 2);
        Assert.True(field.RunUntil(() => archery.IsActive, limit: 5));
        field.Run(BowTime - 1);
        Assert.Equal(0, field.Tools(InstrumentForUnit.Bow));
        field.Run(2);
        Assert.Equal(1, field.Tools(InstrumentForUnit.Bow));

        field.Hero.recruitSystem.GiveOrder();
        Assert.True(field.RunUntil(() => Units<ArcherObject>(field).Any(), limit: 8));
        // The second recruit takes the only bow and 15 of the 20 coins.
        Assert.Equal((0, 5), (field.Tools(InstrumentForUnit.Bow), field.Coins));
        // The settlement starts with two woodcutters and two were sent. Becoming an archer
        // replaces a unit, so the count stays at four.
        Assert.Equal(4, field.Map.units.unitsCount);

        // There are not enough coins for the next one, so he waits outside.
        field.Run(BowTime + 1);
        field.Hero.recruitSystem.TryAddToBack(field.Spawn("woodcutter", 15));
        field.Run(1);
        field.Hero.recruitSystem.GiveOrder();
        field.Run(5);
        // A new bow is ready, but 5 coins do not cover the 15, so neither the bow nor the coins
        // may be taken.
        Assert.Equal((1, 5), (field.Tools(InstrumentForUnit.Bow), field.Coins));
        Assert.Single(Units<ArcherObject>(field));
    }

    [Fact]
    public void Enemies_drive_the_worker_out_but_his_progress_is_kept()
    {
        using var field = Open(out var archery);
        Send(field, 1);
        Assert.True(field.RunUntil(() => archery.IsActive, limit: 5));
        // A worker inside has an inactive object, which tells him from the other woodcutters. He
        // is looked up before the enemy comes, because afterwards he is active like the rest.
        var worker = (UnitObject)field.World.Scenes.Open.SelectMany(
            static scene => scene.FindAll<WoodCutterObject>(includeInactive: true)).First(static unit => !unit.Object.Active);
        field.Run(BowTime / 2);
        // Standing still 9 away, the zombie is near enough to drive the worker out and never
        // reaches the building.
        var enemy = field.Send("zombie", archery.Position.X + 9, health: 1e6f);
        enemy.Movement.Enabled = false;
        Assert.True(field.RunUntil(() => worker.Object.Active, limit: 1));
        Assert.False(archery.HasRecruit);
        field.Run(2);
        Assert.False(archery.IsActive);
        // Ten of the 20 seconds give 0.5. The upper bound of 0.55 leaves one more second of work
        // for the time until the worker is out.
        Assert.InRange(archery.BuildingData!.progress, 0.5f, 0.55f);
    }

    [Fact]
    public void A_full_store_stops_the_work_until_there_is_room()
    {
        using var field = Open(out var archery);
        Send(field, 1);
        Assert.True(field.RunUntil(() => archery.IsActive, limit: 5));
        // This is long enough for six bows, but the store holds five. ProducedCount must stop as
        // well, so no work is done for a bow without a place.
        field.Run(6 * (BowTime + 1));
        Assert.Equal((5, 5), (field.Tools(InstrumentForUnit.Bow), archery.Progress.ProducedCount));
        field.Coins = 15;
        // The recruit is handed over directly, without a walk or an order. He takes one bow, and
        // the free place lets the work go on.
        archery.RecruitChanger!.RecruitChange(field.Spawn("woodcutter", 15));
        Assert.Equal(4, field.Tools(InstrumentForUnit.Bow));
        field.Run(BowTime + 1);
        Assert.Equal(5, field.Tools(InstrumentForUnit.Bow));

        // The damage exceeds the 200 health, and the worker must not remain in the ruin.
        archery.ReceiveDamage(1000, DamageType.Chopping);
        Assert.False(archery.HasRecruit);
    }

    [Fact]
    public void The_sign_asks_for_a_recruit_only_while_there_are_a_tool_and_enough_coins()
    {
        using var field = Open(out var archery);
        field.Coins = 15;
        Send(field, 1);
        Assert.True(field.RunUntil(() => archery.IsActive, limit: 5));
        var sign = archery.Object.GetBelow<UnitConvertionPricePanel>(includeInactive: true)!.words;
        Assert.Equal("Not ready yet", sign.Text);
        field.Run(BowTime + 1);
        Assert.Equal("Send another one in", sign.Text);
        field.Coins = 12;
        // The price is 15 and 12 coins are left. No time runs between setting the coins and
        // reading the text, so the sign has to follow at once.
        Assert.Equal("3 coins short", sign.Text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Workers_come_out_to_upgrade_or_repair_their_workplace_and_return(bool isDamaged)
    {
        using var field = Open(out var archery);
        Send(field, 1);
        Assert.True(field.RunUntil(() => archery.IsActive, limit: 5));
        if (isDamaged) archery.ReceiveDamage(100, DamageType.Chopping);
        else archery.StartUpgrade();
        // The worker is out as soon as the damage or the upgrade begins, before any time has run.
        Assert.False(archery.HasRecruit);
        Assert.True(field.RunUntil(() => archery.state == Building.State.Idle, limit: 60));
        // A repair leaves the building at level 1 and an upgrade raises it to 2. Both end with
        // full health.
        Assert.Equal((isDamaged ? 1 : 2, 1), (archery.level, archery.integrity.hpPercent));
        // No second order is given: the worker has to go back in by himself.
        Assert.True(field.RunUntil(() => archery.IsActive, limit: 10));
    }

    /// <summary>Older saves contain pigs inside buildings that were being upgraded.</summary>
    [Fact]
    public void An_older_save_does_not_lock_pigs_in_buildings()
    {
        using var field = Open(out var archery);
        Send(field, 1);
        Assert.True(field.RunUntil(() => archery.IsActive, limit: 5));
        field.Save();
        // The worker was inside when the first village was saved. The record is then changed to a
        // site with 5 seconds left, which gives the combination of an occupied building under
        // construction.
        using var next = Village.WithoutHero(
            town => town.Save("bow_production-1", 1, 200, "InConstruction", seconds: 5), yesterday: field);
        Assert.True(next.RunUntil(() => next.Town["bow_production-1"].level == 2, limit: 20));
        // Units finds active objects, so three means that the two woodcutters of the start and the
        // released worker are all outside.
        Assert.Equal(3, Units<WoodCutterObject>(next).Count());
    }

    [Fact]
    public void A_worker_inside_does_not_join_a_wall_when_the_evening_is_continued()
    {
        using var field = Open(out var archery);
        Send(field, 1);
        Assert.True(field.RunUntil(() => archery.IsActive, limit: 5));
        field.GoToHour(17);
        // The evening hour is stored here, and the next village must continue from it. The check
        // of IsDark below makes sure that it did, as the test would prove little by day.
        field.Day.SaveState();
        field.Save();

        using var next = Village.WithoutHero(yesterday: field);
        next.Run(3);
        Assert.True(next.Day.IsDark);
        Assert.True(((Archery)next.Town["bow_production-1"]).IsActive);
        // Single also checks that exactly one woodcutter is inside.
        var worker = next.World.Scenes.Active.FindAll<WoodCutterObject>(includeInactive: true).Single(static unit => !unit.Object.Active);
        Assert.False(worker.DefendingWalls);
    }

    [Fact]
    public void The_chosen_tool_and_the_worker_are_still_there_on_the_next_day()
    {
        using var field = Open(out var archery);
        Send(field, 1);
        Assert.True(field.RunUntil(() => archery.IsActive, limit: 5));
        archery.ChangeProductType(InstrumentForUnit.CrossBow);
        Assert.Equal(Trades.Picture(InstrumentForUnit.CrossBow), archery.Progress.checkmarks[0].Require<Image>().Picture);
        Assert.Equal((true, false), (archery.alternateProgress!.progressBar.Object.Active, archery.mainProgress.progressBar.Object.Active));
        // The choice of the product also decides what a recruit becomes and what he pays: 20 coins
        // for a crossbowman instead of the 15 for an archer.
        Assert.Equal((DataStrings.Units.CrossbowMan, 20), (archery.RecruitChanger!.unitType, archery.RecruitChanger.CoinPrice));
        field.Run(17.5f);
        field.Bus.PostEvent(new SaveStateEvent());

        using var next = Village.WithoutHero(yesterday: field);
        next.Run(1);
        var home = (Archery)next.Town["bow_production-1"];
        Assert.Equal((true, InstrumentForUnit.CrossBow), (home.IsActive, home.currentProductToMake!.Type));
        next.Run(17.5f);
        // Work from both days counts towards the same crossbow: 17.5 seconds before saving, then 1
        // and 17.5 after it.
        Assert.Equal((1, 0), (next.Tools(InstrumentForUnit.CrossBow), next.Tools(InstrumentForUnit.Bow)));

        home.ReleaseRecruit();
        next.Run(1);
        Assert.False(home.IsActive);
        Assert.Equal(3, Units<WoodCutterObject>(next).Count());
    }

    [Fact]
    public void The_bath_house_is_there_from_the_start_and_turns_an_archer_into_a_woodcutter_for_free()
    {
        using var field = Village.WithoutHero();
        var house = field.Town["unit_return-1"];
        Assert.Equal((1, Building.State.Idle), (house.level, house.state));
        var archer = field.Spawn(DataStrings.Units.Archer, 10);
        field.StandBy(house);
        field.Hero.recruitSystem.TryAddToBack(archer);
        field.Run(1);
        field.Hero.recruitSystem.GiveOrder();
        Assert.True(field.RunUntil(() => archer.IsDestroyed, limit: 8));
        // The archer is replaced by a third woodcutter beside the two of the start, and the 50
        // starting coins are untouched.
        Assert.Equal((3, 50), (Units<WoodCutterObject>(field).Count(), field.Coins));
    }

    /// <summary>
    /// The caller owns the returned village and has to dispose of it.
    /// </summary>
    static Village Open(out Archery archery)
    {
        var field = Village.WithoutHero(static town => town.Save("bow_production-1", 1, 200, "Idle"));
        archery = (Archery)field.Town["bow_production-1"];
        field.StandBy(archery);
        return field;
    }

    /// <summary>
    /// The recruits appear at 15, 14 and so on, and must have joined the hero before he gives the
    /// order. Just one order is given here; a test that wants the next recruit to go gives another.
    /// </summary>
    static void Send(Village field, int recruits)
    {
        for (var i = 0; i < recruits; i++) field.Hero.recruitSystem.TryAddToBack(field.Spawn("woodcutter", 15 - i));
        field.Run(1);
        field.Hero.recruitSystem.GiveOrder();
    }

    static IEnumerable<T> Units<T>(Village field) where T : class => field.World.Scenes.Open.SelectMany(static scene => scene.FindAll<T>());
}
