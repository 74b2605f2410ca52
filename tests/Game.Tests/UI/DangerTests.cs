/*
 * Runs the level in an OpenPage and checks how picture and sound announce danger to the hero, his
 * pigs and the town hall. The tests cause the danger directly, for example with ReceiveDamage,
 * doDamage or ShowFor, let time pass with page.Run and then read images, labels, effects and
 * sounds. Signs blink, fade and end with time, so the lengths of the runs are part of what is
 * tested and can't be shortened freely.
 */
namespace Fenholt.Tests;

/// <summary>The game warns the player in time that he is about to lose.</summary>
public class DangerTests
{
    [Fact]
    public void Signs_of_low_health_increase_until_the_hero_drinks_a_potion()
    {
        using var page = new OpenPage(SceneNames.Level);
        var (hero, look, call) = (page.Find<Player>(), page.Find<NearDeath>().Require<PostVolume>(), page.Find<PotionCall>());
        var (rig, potion) = (hero.animator.Require<Rig>(), InventoryItems.HealingPotion);
        // ChangeCount takes a difference, so three potions are left whatever the count was: 1 gets
        // 2 more, 5 loses 2. The item is a static member, so its count may come from an earlier
        // test.
        potion.ChangeCount(3 - potion.Count);
        call.slots[1].PutItemInSLot(potion);

        Assert.Equal("", SignsAt(0.9f));
        Assert.Equal("wound", SignsAt(0.72f));
        Assert.Equal("wound colours", SignsAt(0.45f));
        Assert.Equal("wound colours heart potion", SignsAt(0.3f));
        call.slots[1].UseItem();
        // The potion ends every sign but the wound. A share of 1 asks for no further damage, so
        // this reads the state that the potion left.
        Assert.Equal("wound", SignsAt(1));

        // Lowers the health in steps of 5 until it is at most the given share, then lists the
        // visible and audible signs. It cannot raise the health, so the calls need falling shares
        // until the potion is used.
        string SignsAt(float share)
        {
            while (hero.Health > hero.MaxHealth * share) hero.ReceiveDamage(5, IDamageable.DamageType.Default);
            // A hit also makes the colours flicker for a moment. After a second only the lasting
            // change is left to measure.
            page.Run(1);
            var isHeard = false;
            for (var i = 0; i < 15; i++)
            {
                // A heartbeat has pauses, so a single look could miss it. Fifteen looks over 1.5
                // seconds are combined, in the lasting scene and in the active one.
                page.Run(0.1f);
                isHeard |= page.World.Scenes.Lasting.FindAll<AudioSource>().Concat(page.World.Scenes.Active.FindAll<AudioSource>())
                    .Any(static source => source is { IsPlaying: true, Clip: { } clip } && clip.Name.Contains("heartbeat"));
            }
            (string Sign, bool IsThere)[] signs =
                [
                    ("wound", rig.LookOf("Head") != "Whole"),
                    ("colours", look.Weight > 0),
                    ("heart", isHeard),
                    ("potion", call.Object.Get<SpriteToBlink>()!.IsBlinking),
                ];
            // The order comes from the list above, not from the order in which signs appear, so
            // the expected strings must keep it.
            return string.Join(' ', signs.Where(static sign => sign.IsThere).Select(static sign => sign.Sign));
        }
    }

    [Fact]
    public void Missing_health_is_shown_as_a_number()
    {
        using var page = new OpenPage(SceneNames.Level);
        var (hero, counter) = (page.Find<Player>(), page.Find<HealthCounter>());
        page.Run(1);
        Assert.Equal(0, counter.Require<CanvasGroup>().Alpha);
        hero.Health = hero.MaxHealth / 4;
        page.Run(0.5f);
        // Rounding up keeps a living hero from reading 0: a health of 0.4 is shown as 1.
        Assert.Equal((1, $"{MathF.Ceiling(hero.Health)}"), (counter.Require<CanvasGroup>().Alpha, counter.number.Text));
        Assert.Equal(0.25f, counter.fill.FillAmount, 0.01f);
        foreach (var open in (Action[])[page.Find<GameUIController>().SwitchToInventory, ShowBuilding])
        {
            open();
            page.Run(0.5f);
            // Several counters can exist at once, so this demands that just one of them is fully
            // visible in each window.
            Assert.Single(page.World.Scenes.Active.FindAll<HealthCounter>(), static shown => shown.Require<CanvasGroup>().Alpha == 1);
            page.Find<GameUIController>().SwitchToGameplay();
        }
        hero.Heal(hero.MaxHealth);
        page.Run(0.5f);
        Assert.Equal(0, counter.Require<CanvasGroup>().Alpha);

        void ShowBuilding() => page.Find<GameUIController>().ShowBuildingInfo(page.Find<Building>());
    }

    /// <summary>Wounds are hard to see in a large fight, and the colours fade only at much lower health.</summary>
    [Theory]
    [InlineData(0.9f, false)]
    [InlineData(0.72f, true)]
    public void Hits_make_the_colours_flicker_when_a_quarter_of_the_health_is_missing(float share, bool flickers)
    {
        using var page = new OpenPage(SceneNames.Level);
        var (hero, look) = (page.Find<Player>(), page.Find<NearDeath>().Require<PostVolume>());
        while (hero.Health > hero.MaxHealth * share) hero.ReceiveDamage(5, IDamageable.DamageType.Default);
        // The flicker is read right after the last hit, while it is strong. A second later it must
        // be gone at both shares, because lasting colours need a much lower health, such as the
        // 0.45 in the test of the signs.
        page.Run(0.05f);
        Assert.Equal(flickers, look.Weight > 0.3f);
        page.Run(1);
        Assert.Equal(0, look.Weight);
    }

    [Fact]
    public void The_death_of_a_distant_pig_is_shown_on_the_screen()
    {
        using var page = new OpenPage(SceneNames.Level);
        var (watch, counter) = (page.Find<FallenPigsWatch>(), page.World.Container.Resolve<UserInterface>().Pigs.CountDisp);
        var pig = page.World.Scenes.Active.FindAll<UnitObject>().First(static pig => pig.stateData is not null);
        // Far to the left, so that the left sign has to light up and the right one must stay dark.
        pig.Movement.Position = pig.Position with { X = -150 };
        page.Run(0.1f);
        while (pig.Health > 0) pig.ReceiveDamage(100, IDamageable.DamageType.Default);
        page.Run(0.3f);
        Assert.Equal(Color.Red, counter.Color);
        // The limits differ on purpose: the left sign must be clearly visible, while the right one
        // may not show even a trace.
        Assert.Equal((true, false), (watch.left.Require<Image>().Color.A > 0.5f, watch.right.Require<Image>().Color.A > 0));
        page.Run(6);
        Assert.Equal((false, false), (counter.Color == Color.Red, watch.left.Require<Image>().Color.A > 0));
    }

    /// <param name="height">The pig is on the ground, and the hero may be in a hole below it.</param>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(-150, 0)]
    [InlineData(0, 90)]
    public void A_dying_pig_cries_once(float away, float height)
    {
        using var page = new OpenPage(SceneNames.Level);
        var pig = page.World.Scenes.Active.FindAll<UnitObject>().First(static pig => pig.stateData is not null);
        // Offset and position rise by the same height, so the pig keeps standing on its own ground
        // while it is, for example, 90 above the hero.
        pig.Movement.YOffset += height;
        pig.Movement.Position = page.Find<Player>().Position + new Vector3(away, height, 0);
        page.Run(0.1f);
        var cries = 0;
        // Counts each start of a matching clip, so two cries at the same moment would give 2.
        page.World.Audio.Began += clip => cries += clip.Name.StartsWith("pigs/death", StringComparison.Ordinal) ? 1 : 0;
        pig.ReceiveDamage(1e4f, DamageType.Default);
        page.Run(1);
        Assert.Equal(1, cries);
    }

    [Fact]
    public void Only_the_most_urgent_sign_at_an_edge_of_the_screen_is_shown()
    {
        using var page = new OpenPage(SceneNames.Level);
        var (fallen, bigWaves) = (page.Find<FallenPigsWatch>(), page.Find<BigWaveAlertController>());
        bigWaves.leftWaveAlert!.SetVisible(bigWaves.blinkDuration);
        page.Run(1);
        Assert.Equal("moon", Shown());
        fallen.left.ShowFor(fallen.shownSeconds, fallen.blinkSeconds);
        // Eight looks cover 2.4 seconds. They are spread out because the moon must not appear in
        // the gaps while the pig blinks either.
        for (var i = 0; i < 8; i++)
        {
            page.Run(0.3f);
            Assert.Equal("pig", Shown());
        }
        // By now 5.4 seconds have passed since the pig's sign began. It has ended, and the moon,
        // which was only held back, returns.
        page.Run(3);
        Assert.Equal("moon", Shown());

        // If both signs were enabled, this would give "moonpig", so each comparison also proves
        // that the other sign is hidden.
        string Shown() => (bigWaves.leftWaveAlert.Require<Image>().Enabled ? "moon" : "") + (fallen.left.Require<Image>().Enabled ? "pig" : "");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_bag_blinks_at_night_until_the_hero_has_a_weapon(bool isUnarmed)
    {
        using var page = new OpenPage(SceneNames.Level);
        var gear = page.World.Container.Resolve<UserDataAccessService>().progress.getHero(DataStrings.Hero.Warrior)!.equipment;
        if (isUnarmed) gear.removeEquipment("club-1");
        page.Game.GoToHour(19.1f);
        var bag = page.Find<BareHandsWatch>().Require<GraphicToBlink>();
        Assert.Equal(isUnarmed, bag.IsBlinking);
        gear.addEquipment(new() { item_id = "club-1", item_type = "Weapon", slot = "inv_1" });
        // No time passes after the weapon is added, so the change of equipment itself has to stop
        // the blinking.
        Assert.False(bag.IsBlinking);
    }

    [Fact]
    public void Attacks_on_the_town_hall_are_announced_and_the_camera_shows_its_fall()
    {
        using var page = new OpenPage(SceneNames.Level);
        var (watch, hall) = (page.Find<TownHallWatch>(), page.Find<TownHallModule>().attachedToBuilding!);
        Assert.False(watch.sign.Object.Active);
        // Other alerts may already be waiting, so only the difference counts. The three hits below
        // must add a single alert, not three.
        var waiting = watch.alerts.QueueCount;
        for (var i = 0; i < 3; i++) hall.integrity.doDamage(1);
        Assert.Equal((true, waiting + 1), (watch.sign.Object.Active, watch.alerts.QueueCount));

        // Damage equal to the remaining health brings the hall down. The camera gets two seconds
        // to reach it, and the window for the lost day opens after that.
        hall.integrity.doDamage(hall.integrity.health);
        page.Run(2);
        Assert.Equal(hall.Position.X, page.World.Drawing.Camera!.Position.X, 1f);
        page.Run(2);
        Assert.Equal("Begin anew", page.Selected);
    }
}
