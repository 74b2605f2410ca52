/*
 * Checks what the player sees during a level: bag and building windows, alerts, the quick bar, the
 * icons of the walls, the clock and the damage numbers. PlayedGame starts a given day, while
 * OpenPage opens a prepared page, and both advance only when they are run. Many checks therefore
 * depend on the seconds between two steps. HearOut clears the messages of the morning before a
 * test queues its own, and Wall builds barricades of known strength.
 */
namespace Fenholt.Tests;

public class LevelHudTests
{
    [Fact]
    public void The_hero_stops_when_his_bag_opens_and_walking_closes_the_window_of_a_building()
    {
        using var game = new PlayedGame(day: 4);
        var (hero, windows, input) = (game.Scene.Find<Player>()!, game.Scene.Find<GameUIController>()!, game.World.Input);
        game.Run(1);
        // The key stays down while the bag is open. The hero must stand still for a whole second
        // although walking is still asked for, and the time scale of 1 shows that he does not stop
        // because of a pause.
        input.Press(Key.D);
        game.Run(0.5f);
        game.Hold(Key.I, 0.05f);
        game.Run(0.5f);
        var place = hero.Position.X;
        game.Run(1);
        Assert.Equal((place, true, 1f), (hero.Position.X, windows.inventoryCanvas!.Active, game.World.Time.Scale));

        // Released before the bag closes, or the hero would walk on and close the window that is
        // opened next.
        input.Release(Key.D);
        game.Hold(Key.I, 0.05f);
        // The walls are hit just before the window opens for the first time.
        foreach (var wall in game.Scene.FindAll<BuildingBarricade>()) wall.ReceiveDamage(1, DamageType.Chopping);
        game.Run(0.1f);
        windows.ShowBuildingInfo(game.Scene.Find<Building>()!);
        var window = windows.buildingInfoCanvas!.window;
        var walls = window.GetAllBelow<BarricadeUIView>();
        // Prepend puts the day first, so the list reads day, then the wall count of both sides.
        // Day 4 of the game is shown as 5.
        Assert.Equal(["5", "1", "1"], walls.Select(static side => side._barricadedCountDisp.Text).Prepend(window.GetBelow<Watch>()!.dayText.Text));
        game.Run(1);
        // The picture of a wall must stay more than 50 units left of its count, or the two would
        // overlap.
        Assert.All(walls, static side => Assert.True(side._barricadeImage.Position.X < side._barricadedCountDisp.Position.X - 50));
        Assert.True(window.Active);
        input.Press(Key.D);
        game.Run(0.2f);
        Assert.Equal((false, true), (window.Active, windows.gameplayCanvas.Active));
    }

    /// <summary>
    /// The first alert is still shown after 3.9 seconds and has given way to the next after 4.7.
    /// Right skips a line at once, within an alert as well as at its end.
    /// </summary>
    [Fact]
    public void Alerts_are_shown_one_after_another_and_can_be_skipped()
    {
        using var page = new OpenPage("window-pause");
        page.Tap(Key.Escape);
        HearOut(page);
        var (alerts, text) = (page.Find<AlertsQueueHolder>(), page.Find<AlertsDialogueBox>().DialoguePlayer.Require<Label>());
        alerts.QueueAlert([new("first")]);
        ConversationLine[] repeated = [new("second"), new("third")];
        alerts.QueueAlert(repeated);
        alerts.QueueAlert([new("fourth")]);
        // The same array is queued a second time. As the panel must be closed about five seconds
        // after the third line was skipped, there is no time for its two lines to be shown again.
        alerts.QueueAlert(repeated);

        page.Run(3.9f);
        Assert.Contains("first", text.Text);
        page.Run(0.8f);
        Assert.Contains("second", text.Text);
        page.Tap(Key.Right);
        Assert.Contains("third", text.Text);
        page.Tap(Key.Right);
        page.Run(0.6f);
        Assert.Contains("fourth", text.Text);
        page.Run(4.5f);
        Assert.False(page.Find<DialogueAppearer>().panelOpened);
    }

    [Fact]
    public void A_key_uses_a_grenade_and_the_last_one_leaves_an_empty_slot()
    {
        using var page = new OpenPage("window-play");
        var record = page.User.progress.inventory.FindItemData("grenade")!;
        var slot = page.Find<QuickBarHUD>().barSlots[0];
        Assert.Equal((10, "10"), (record.count, slot.CountText!.Text));

        page.Tap(Key.Digit1);
        Assert.Equal((9, "9"), (record.count, slot.CountText.Text));
        // Sets the stock to one grenade, so the first tap uses it up. The second tap finds the
        // slot empty and must leave the count at 0 instead of lowering it to -1.
        record.count = 1;
        page.Tap(Key.Digit1);
        page.Tap(Key.Digit1);
        Assert.Equal((0, true), (record.count, slot.isEmpty));
    }

    /// <summary>
    /// A tap must leave the hourglass usable even a second later. Holding the key for a second
    /// triggers it, which shows in the hourglass no longer being interactable.
    /// </summary>
    [Fact]
    public void Only_a_held_key_ends_the_day_early()
    {
        using var page = new OpenPage("window-play");
        var hourglass = page.Find<SkipNightModule>().skipDay!;
        page.Tap(Key.C);
        page.Run(1);
        Assert.True(hourglass.Interactable);
        page.World.Input.Press(Key.C);
        page.Run(1);
        Assert.False(hourglass.Interactable);
    }

    [Fact]
    public void The_pause_menu_shrinks_when_a_day_that_ends_early_can_no_longer_be_left()
    {
        using var page = new OpenPage("window-play");
        // The menu is closed at this time, so the search has to include inactive objects.
        var frame = page.World.Scenes.Active.FindAll<PauseMenu>(includeInactive: true).Single().window!.GetBelow<WindowEntrance>(includeInactive: true)!
            .Require<UIRect>();
        var (before, night) = (frame.Size.Y, page.Find<SkipNightModule>());
        night.SpeedUp();
        page.Run(1);
        Assert.DoesNotContain(night.returnToMap, static button => button.Object.Active);
        var after = frame.Size.Y;
        // The frame must lose at least 150 units of height, the room of the buttons that
        // disappeared, but keep at least 300 for those that remain.
        Assert.InRange(after, 300, before - 150);
        // Asking a second time must not shrink the frame again.
        night.SpeedUp();
        Assert.Equal(after, frame.Size.Y);
    }

    /// <summary>
    /// The screen size is changed after the page has opened, so the panels have to follow a new
    /// aspect ratio and not just start in the right place.
    /// </summary>
    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1280, 800)]
    [InlineData(1024, 768)]
    public void Hidden_panels_of_buildings_are_below_the_screen_at_any_aspect_ratio(int width, int height)
    {
        using var page = new OpenPage("town-3");
        page.World.Drawing.ScreenSize = new(width, height);
        page.Run(0.1f);
        var waiting = page.World.Scenes.Active.FindAll<BottomPanelController>().SelectMany(panel => panel.Object.GetAllBelow<Graphic>())
            .Select(graphic => graphic.Require<UIRect>()).ToArray();
        Assert.NotEmpty(waiting);
        // Measures the top edge of each graphic. If that lies below minus half the shared height,
        // the bottom of the screen, the whole graphic is hidden. The lower limit of -1080 keeps
        // the panels from being moved away without bounds.
        Assert.All(waiting, place => Assert.InRange(place.Transform.PointToWorld(new(0, place.Rect.Top, 0)).Y, -1080, -Canvas.SharedHeight / 2));
    }

    [Fact]
    public void The_icon_of_a_side_shows_its_outermost_wall()
    {
        using var page = new OpenPage("window-pause");
        page.Tap(Key.Escape);
        HearOut(page);
        var side = page.Find<GameManager>().structures.rightSide;
        var views = page.Find<GameUIController>().gameplayCanvas.GetAllBelow<BarricadeUIView>();
        // The icon of the right side is the one with a positive X.
        var icon = views.Single(view => view.Position.X > 0);
        Assert.Equal("0", icon._barricadedCountDisp.Text);

        var (near, far) = (Wall(page, 20), Wall(page, 40));
        side.AddBuilding(near);
        side.AddBuilding(far);
        Assert.Equal("2", icon._barricadedCountDisp.Text);

        // The near wall at 20 loses 90 of its 100 points and the icon stays white, because the far
        // wall at 40 stands for the side. Damage of 50 to the far wall then does tint it.
        near.integrity.doDamage(90);
        Assert.Equal(Color.White, icon._barricadeImage.Color);
        far.integrity.doDamage(50);
        // Green has dropped from 1 to a middle value, and the tween is still running right after
        // the hit.
        Assert.InRange(icon._barricadeImage.Color.G, 0.5f, 0.8f);
        Assert.True(icon._barricadeImage.Transform.IsTweening());

        var text = page.Find<AlertsDialogueBox>().DialoguePlayer.Require<Label>();
        far.DestroyBuilding();
        // The event is raised by hand after the wall is destroyed. It leads to the question with
        // the answer Leave it, and the alert about the right wall is expected once that is
        // answered.
        far.onBarricadeAwailabilityChange.Invoke(false);
        page.Run(0.3f);
        Assert.Equal("1", icon._barricadedCountDisp.Text);
        page.Click("Leave it");
        page.Run(0.6f);
        Assert.Contains("right wall", text.Text);
    }

    /// <summary>
    /// A day is 360 degrees, so an hour is 15, and clockwise is negative. At 6:30 the angle is 6.5
    /// times -15, or -97.5. At 18:00 it is -270, which is the same direction as 90.
    /// </summary>
    [Theory]
    [InlineData(6, 30, -97.5f)]
    [InlineData(18, 0, 90)]
    [InlineData(0, 0, 0)]
    public void The_hand_of_the_clock_turns_once_a_day(int hour, int minute, float angle)
    {
        using var page = new OpenPage("window-play");
        var (watch, day) = (page.Find<Watch>(), page.Find<DayNightCycle>());
        // Stopped first, so that the time set below does not move on while the page runs.
        day.StopCycle();
        day.dayTime = new DayTime(0, hour, minute, 0);
        page.Run(0.1f);
        Assert.Equal(angle, watch.pointerPivot.LocalAngle, 0.1f);
    }

    /// <summary>
    /// After 1.1 seconds the 31 popups are gone from the active objects. A popup shown later must
    /// be nearly opaque again, so one that is taken back into use may not keep the alpha it had
    /// faded to.
    /// </summary>
    [Fact]
    public void Damage_numbers_are_reused()
    {
        using var page = new OpenPage("window-play");
        var (creator, hero) = (page.Find<PopupCreator>(), page.Find<Player>());
        page.Run(1);
        for (var i = 0; i < 31; i++) creator.ShowPopup(hero.Position, $"{i}", size: 1, order: 0, isBold: false, default);
        var shown = page.World.Scenes.Active.FindAll<PopupView>();
        Assert.Equal(31, shown.Count);
        Assert.All(shown, static popup => Assert.Equal(Color.White, popup._text.Color));
        page.Run(1.1f);
        Assert.Empty(page.World.Scenes.Active.FindAll<PopupView>());
        creator.ShowPopup(hero.Position, "again", size: 1, order: 0, isBold: false, default);
        page.Run(0.3f);
        Assert.InRange(page.World.Scenes.Active.FindAll<PopupView>().Single()._text.Color.A, 0.8f, 1);
    }

    [Fact]
    public void Each_hit_shows_its_own_number_and_only_fire_damage_is_added_up()
    {
        using var page = new OpenPage("night-7");
        page.Run(2);
        var scene = page.World.Scenes.Active;
        // No other fight takes place here.
        var enemy = scene.Find<ObjectPool>()!.GetPooledObject("zombie")!;
        // The enemy stands at -300, far from the village, and Numbers counts popups left of -200,
        // so hits elsewhere do not disturb the result. With 1000 health it survives all the hits.
        enemy.Object.SetActive(true);
        (enemy.Health, enemy.Position) = (1000, new(-300, -4, 0));
        page.Run(0.1f);
        for (var i = 0; i < 3; i++) enemy.ReceiveDamage(20, IDamageable.DamageType.Default);
        Assert.Equal(["20", "20", "20"], Numbers());
        // Lets the first three numbers disappear before the next hits are counted.
        page.Run(2);
        for (var i = 0; i < 3; i++) enemy.ReceiveDamage(20, IDamageable.DamageType.Natural);
        // Three hits of 20 must give a single number of at least 60. The range up to 80 leaves
        // room for further damage of the same kind.
        Assert.InRange(int.Parse(Assert.Single(Numbers())), 60, 80);

        IEnumerable<string> Numbers() =>
            scene.FindAll<PopupView>().Where(static number => number.Position.X < -200).Select(static number => number._text.Text);
    }

    [Fact]
    public void Damage_numbers_do_not_cover_buttons()
    {
        using var page = new OpenPage("night-7");
        page.Run(2);
        var scene = page.World.Scenes.Active;
        var hero = page.Find<Player>().movement;
        hero.Position = hero.Position with { X = scene.Find<TownHallModule>()!.Position.X };
        page.Run(1);
        var button = scene.FindAll<WorldTarget>().First(static target => target.Get<Collider>() is { IsPresent: true }).Position;
        // The number is asked for 0.2 left of the button, which would cover it. It must come out
        // between 1.5 and 2.5 to the left instead.
        var number = page.Find<PopupCreator>().ShowPopup(button - new System.Numerics.Vector3(0.2f, 1, 0), "7", size: 1, order: 0, isBold: false, default)!;
        Assert.InRange(number.Position.X, button.X - 2.5f, button.X - 1.5f);
    }

    [Fact]
    public void The_player_is_told_when_no_pig_can_follow_an_order()
    {
        using var game = new PlayedGame(day: 4);
        var hero = game.Scene.Find<Player>()!;
        // Far from the pigs, so that nobody can follow the order given with S.
        hero.movement.Position = hero.Position with { X = 110 };
        game.Run(1);
        game.Hold(Key.S, 0.1f);
        // A sentence stays until it can be read.
        game.Run(1.5f);
        var aside = game.Scene.Find<Aside>()!;
        Assert.Equal(("Nobody is with you. Call with W!", 1), (aside.words.Text, aside.Require<CanvasGroup>().Alpha));
        // After 3.5 seconds in all the sentence has faded, though its text may remain. That is why
        // the alpha is checked.
        game.Run(2);
        Assert.Equal(0, aside.Require<CanvasGroup>().Alpha);
    }

    [Fact]
    public void The_player_is_told_where_to_find_new_equipment()
    {
        using var game = new PlayedGame(day: 4);
        game.Scene.Find<Item_PickUp>()!.PickUp();
        game.Run(0.5f);
        Assert.Contains("See with I whether", game.Scene.Find<Aside>()!.words.Text);
    }

    /// <summary>Waits until all messages at the start of a day have been shown.</summary>
    static void HearOut(OpenPage page)
    {
        // Both conditions are needed, because the queue is already empty while its last message is
        // still being shown.
        var alerts = page.Find<AlertsQueueHolder>();
        while (alerts.IsShowing || alerts.QueueCount > 0) page.Run(0.1f);
    }

    /// <summary>
    /// Adds a full barricade of 100 points to the scene. It belongs to no side until the caller
    /// passes it to AddBuilding.
    /// </summary>
    static BuildingBarricade Wall(OpenPage page, float x)
    {
        var wall = new BuildingBarricade { buildingTypeID = "barricade" };
        page.World.Scenes.Active.Add(new SceneObject("Wall") { Position = new(x, -4, 0), Components = { wall } });
        wall.integrity.Init(100, 100, repairDuration: 10);
        return wall;
    }
}
