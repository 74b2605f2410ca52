/*
 * Plays the lessons of the early days as a new player would, with key presses, jumps to a place
 * and passing time, and checks what he is told. Days count from 0, so day 1 is the second day, and
 * the lessons are stored under the same numbers. Each test creates its own game and disposes it at
 * the end, because some of the flags checked here are static. Three things are checked separately:
 * the text on screen (Told), the running lesson (Manager.CurrentState) and the stored mark
 * (Lessons.CheckIfComplete). A text can be closed while its lesson still runs, and a day can be
 * marked complete before its lesson has ended. RunUntil returns whether the condition came true
 * within the limit, so Assert.False around it means that something must not happen in that time.
 */
namespace Fenholt.Tests;

public class LevelLessonsTests
{
    [Fact]
    public void The_first_evening_has_lessons_until_its_rewards_are_chosen()
    {
        using var game = new NewcomersGame(day: 0);
        Assert.Contains("Welcome", game.Told);
        // A long wait without any key shows that the evening stands still: the walking text is up
        // and no enemy comes until the hero moves.
        game.Run(60);
        Assert.Contains("Walk with A and D", game.Told);
        Assert.Empty(game.Enemies);

        game.Hold(Key.D, 0.5f);
        Assert.Equal("", game.Told);
        Assert.True(game.RunUntil(() => game.Told.Contains("from the left"), 15));
        // The text about the left side leaves time running, unlike the pages of the second day,
        // which pause it.
        Assert.False(game.World.Time.IsPaused);
        // The waves differ in size, two enemies here and three after the grenade text, so the
        // counts also prove which wave has come.
        Assert.True(game.RunUntil(() => game.Enemies.Count() == 2, 15));
        game.BeatAll();
        Assert.True(game.RunUntil(() => game.Told.Contains("from the right"), 15));
        // A player who throws a grenade does not need the text any more.
        game.ReadOn(Key.G);
        Assert.True(game.RunUntil(() => !game.Told.Contains("grenade"), 1));
        Assert.True(game.RunUntil(() => game.Enemies.Count() == 3, 15));
        game.BeatAll();

        Assert.True(game.RunUntil(() => game.Told.Contains("night is won"), 20));
        // Walking closed the first text, but this one has to stay until it is read, even after a
        // much longer walk.
        game.Hold(Key.D, 3);
        Assert.Contains("night is won", game.Told);
        game.ReadOn();
        Assert.Contains("Collect", game.Told);
        game.Tap(Key.Enter);
        Assert.Equal("", game.Told);
        // The first press doubles the coins, and the second collects them.
        game.ReadOn();
        game.Tap(Key.Enter);
        Assert.True(game.RunUntil(() => game.Told.Contains("talents"), 10));
        game.ReadOn();
        // The evening is not complete while the talents are still being explained. The mark is
        // expected only once the text about perks is up, so a player who leaves before that has
        // not finished the lessons.
        Assert.False(game.Lessons.CheckIfComplete(0));
        game.ReadOn();
        Assert.True(game.RunUntil(() => game.Told.Contains("Perks"), 10));
        Assert.True(game.Lessons.CheckIfComplete(0));
    }

    [Fact]
    public void Walking_is_not_taught_again_after_a_return_to_the_first_evening()
    {
        using var game = new NewcomersGame(day: 0);
        // This short walk is all that the lesson asks for. The return below must find it
        // remembered, with no text and no pause.
        game.Hold(Key.D, 0.5f);
        game.Find<ReturnToMetaModule>().ReturnToMetaByUserIntent();
        game.GoTo(SceneNames.Level);
        game.Run(2);
        Assert.Equal(("", false), (game.Told, game.World.Time.IsPaused));

        // The first enemies wait until the hero walks again.
        Assert.False(game.RunUntil(() => game.Enemies.Any(), 20));
        game.Hold(Key.D, 0.5f);
        Assert.True(game.RunUntil(() => game.Told.Contains("from the left"), 15));
    }

    [Theory]
    [InlineData("Q", Key.S, "Z")]
    [InlineData("A", Key.GamepadNorth, "the right stick up")]
    public void Lessons_name_the_keys_of_the_device_in_use(string labelOfA, Key key, string name)
    {
        using var game = new NewcomersGame(day: 1);
        game.Run(2);
        game.ReadOn();
        game.ReadOn();
        // This text is open before the device changes, and the same page must then show the other
        // name. A check on a page opened later would not prove that the open text is updated.
        Assert.Contains("call him with W.", game.Told);
        // The label is what the keyboard prints on the key at the place of A. With "Q", as on a
        // French keyboard, the key at the place of W is named Z. In the second row the label stays
        // "A", and the gamepad button alone changes the name to the stick.
        game.World.Input.LabelOfA = labelOfA;
        game.Tap(key);
        Assert.Contains($"call him with {name}.", game.Told);
    }

    [Fact]
    public void Short_remarks_are_hidden_during_a_lesson()
    {
        using var game = new NewcomersGame(day: 0);
        game.Hold(Key.D, 0.5f);
        Assert.True(game.RunUntil(() => game.Told.Contains("from the left"), 15));
        var aside = game.Find<Aside>();
        // Gives the remarks time to fade out. The transparency is read from the group above the
        // remark that fades, not from the remark itself.
        game.Run(0.3f);
        Assert.Equal(0, aside.Object.GetAbove<FadesWith>()!.Require<CanvasGroup>().Alpha);

        // Important remarks are shown after the lesson.
        game.GoTo(19.9f);
        // Press keeps the key down, so the hero is still walking on from 19.9 while the half
        // second runs. The remark this causes must be held back until the lesson text has been
        // read.
        game.World.Input.Press(Key.D);
        game.Run(0.5f);
        Assert.DoesNotContain("Stay near", aside.words.Text);
        game.ReadOn();
        Assert.True(game.RunUntil(() => aside.words.Text.Contains("Stay near"), 1));
    }

    [Fact]
    public void Later_levels_do_not_use_the_waves_of_the_first_evening()
    {
        // Without a variable, the using covers only this one assertion, and the game is disposed
        // before the next line. The flag is static, so if it stayed set, the next level would get
        // the waves of the first evening.
        using (new NewcomersGame(day: 0)) Assert.True(TutorialWaveMaster.isActive);
        Assert.False(TutorialWaveMaster.isActive);
    }

    [Fact]
    public void The_first_night_does_not_end_before_its_enemies_are_beaten()
    {
        using var game = new NewcomersGame(day: 0);
        var day = game.Find<DayNightCycle>();
        // The clock starts ten minutes before 23:00. After a run of 60 it must still show hour 23
        // with no win window, because the enemies have not been beaten.
        day.dayTime = new(0, 22, 50, 0);
        game.Run(60);
        Assert.Equal((23, false), (day.dayTime.H, game.Find<WinWindows>().background.Active));
        // The hero can still walk far to the left while the end of the night is held back.
        game.Hold(Key.A, 20);
        Assert.InRange(game.Find<Player>().Position.X, -110, -90);
    }

    [Fact]
    public void The_second_day_teaches_to_call_a_pig_and_to_repair_a_wall()
    {
        using var game = new NewcomersGame(day: 1);
        Assert.Contains("woodcutters", game.Told);
        game.Run(2);
        Assert.True(game.World.Time.IsPaused);
        // Three pages are closed here, and both Enter and F turn them. The cast gives the
        // collection expression a type, which foreach needs.
        foreach (var key in (Key[])[Key.Enter, Key.F, Key.Enter]) game.Tap(key);
        Assert.Equal(("", false), (game.Told, game.World.Time.IsPaused));

        game.GoTo(game.Find<RecruitmentSystem>().FindAnyPig());
        game.Run(0.5f);
        game.Tap(Key.W);
        Assert.True(game.RunUntil(() => game.Told.Contains("left wall"), 3));
        game.ReadOn();
        // From here the pig would be sent to another place.
        game.GoTo(-16);
        // The hero's place decides whether the text appears: nothing at -16, but the request to
        // send the pig at -22.
        Assert.False(game.RunUntil(() => game.Told.Length > 0, 1));
        game.GoTo(-22);
        Assert.True(game.RunUntil(() => game.Told.Contains("Send him with S"), 3));
        game.ReadOn();
        game.Run(3);
        // Guards also repair the wall, but this does not complete the lesson.
        game.World.Scenes.Active.FindAll<BuildingBarricade>().MaxBy(static wall => wall.Position.X < 0 ? wall.Position.X : -1000)!.integrity.HealToMaxHP();
        game.Run(1);
        Assert.False(game.Lessons.CheckIfComplete(1));
        game.Tap(Key.S);
        // Only now, after the player has sent the pig himself, may the day be marked complete.
        Assert.True(game.RunUntil(() => game.Lessons.CheckIfComplete(1), 15));
        Assert.Contains("hourglass", game.Told);

        // The arrow is hidden together with the text while the player has a quest.
        var (arrow, quests) = (game.Find<SkipNightTutorialState>().arrow, game.Find<QuestSystem>());
        Assert.True(arrow.ActiveInHierarchy);
        game.ReadOn();
        Assert.True(game.RunUntil(() => quests.ActiveQuests.Count > 0, 2));
        game.Run(0.1f);
        Assert.Equal(("", false), (game.Told, arrow.ActiveInHierarchy));
        game.Run((float)UseKey.Rest);
        while (game.Find<TutorialVideoController>().ShowingTutorial) game.ReadOn();
        game.Hold(Key.C, 1);
        // Looks at the arrow's own switch. ActiveInHierarchy would not do here, because it was
        // already false above while the quest hid the arrow.
        Assert.False(arrow.Active);
    }

    /// <summary>Texts that the player has read are not repeated, but he is still shown what to do.</summary>
    [Theory]
    [InlineData(1, 0, "one of our woodcutters")]
    [InlineData(1, 1, "how many pigs live")]
    [InlineData(1, 3, "")]
    [InlineData(2, 1, "")]
    [InlineData(3, 1, "Take this woodcutter")]
    [InlineData(3, 2, "")]
    public void An_interrupted_lesson_continues_after_a_return_to_the_day(int day, int pagesRead, string told)
    {
        using var game = new NewcomersGame(day);
        game.Run(2);
        // Uses the parameter itself as the counter. With day 1 and one page read, the return must
        // open at the second page, about how many pigs live. With three pages read no text is
        // left.
        for (; pagesRead > 0; pagesRead--) game.ReadOn();
        game.Find<ReturnToMetaModule>().ReturnToMetaByUserIntent();
        game.GoTo(SceneNames.Level);
        game.Run(1);
        if (told.Length > 0) Assert.Contains(told, game.Told);
        else
        {
            // With no text left, the lesson must still be running: its marker is visible, and the
            // story teller has the floor although nothing is told.
            var lesson = (TutorialState)game.Manager.CurrentState!;
            Assert.Equal(("", true), (game.Told, lesson.follower!.Object.ActiveInHierarchy));
            Assert.True(game.Find<StoryTeller>().HasFloor);
        }
    }

    [Fact]
    public void The_repair_lesson_waits_for_a_pig_that_was_sent_to_the_wall_and_not_to_a_tower()
    {
        using var game = new NewcomersGame(day: 2);
        var (lesson, squad) = (game.Find<TutorialRightBarricadeRepairState>(), game.Find<RecruitmentSystem>());
        game.Run(2);
        game.ReadOn();
        // The wall needs damage, or there would be nothing to repair and nothing for the lesson to
        // wait for.
        lesson.barricade.ReceiveDamage(100, DamageType.Natural);
        var pigs = game.World.Scenes.Active.FindAll<WoodCutterObject>().OrderBy(static pig => MathF.Abs(pig.Position.X));
        // Two pigs are called because one is spent on the tower and the other must be left for the
        // wall.
        foreach (var pig in pigs.Take(2)) squad.TryAddToBack(pig);
        var tower = game.World.Scenes.Active.FindAll<Building>().Single(static building => building.buildingID == "tower-right-1");
        // An upgrade in progress gives the tower work to offer, so that S pressed there sends a
        // pig to the tower instead of the wall.
        tower.StartUpgrade();
        game.GoTo(tower.Position.X);
        game.Run(0.5f);
        game.Tap(Key.S);
        Assert.True(game.RunUntil(() => lesson.follower!.Object.ActiveInHierarchy, 4));
        // The marker must still point at the wall: a pig sent to the tower does not count for this
        // lesson.
        Assert.Equal(lesson.barricade.Transform, lesson.follower!.target);

        game.GoTo(lesson.barricade.Position.X);
        Assert.True(game.RunUntil(() => IsAsked(), 1));
        game.Tap(Key.S);
        // Once a pig is on its way to the wall, the request must stay hidden. The repair itself
        // takes longer, which is why completion has its own limit of 60.
        Assert.False(game.RunUntil(IsAsked, 6));
        Assert.True(game.RunUntil(() => game.Lessons.CheckIfComplete(2), 60));

        // True while any stage of the lesson shows its sub-step object. It reads the objects
        // rather than the text.
        bool IsAsked() => lesson.tutorialStages.Exists(static stage => stage.obj_subStep!.ActiveInHierarchy);
    }

    [Fact]
    public void The_repair_lesson_explains_how_to_rebuild_a_destroyed_wall()
    {
        using var game = new NewcomersGame(day: 2);
        game.GoTo(Scenes.SceneNames.Menu);
        // The ruin is written into the saved map while the menu is open, so that the level loads
        // with the wall already destroyed.
        game.User.GetMapData("map-1")!.structures.findStructureByID("barricade-right-1")!.status = nameof(Fenholt.Buildings.Building.State.Destroyed);
        game.GoTo(Scenes.SceneNames.Level);
        game.Run(0.2f);
        Assert.Contains("in ruins", game.Told);
        game.ReadOn();
        // Reading the text is enough to mark the day complete, yet the lesson goes on running, as
        // the checks below show.
        Assert.Equal(("", true), (game.Told, game.Lessons.CheckIfComplete(2)));
        // The lesson waits until the hero is at the wall, even if he sends pigs to work on his way.
        game.Find<RecruitmentSystem>().TryAddToBack(game.Find<WoodCutterObject>());
        game.Tap(Key.S);
        game.Run(3);
        Assert.NotNull(game.Manager.CurrentState);
        // Being at the wall is what ends the lesson. The pig sent from elsewhere above must not
        // end it.
        game.GoTo(TownValues.InnerRight);
        Assert.True(game.RunUntil(() => game.Manager.CurrentState is null, 2));
    }

    [Fact]
    public void A_lesson_that_was_skipped_because_of_a_ruin_does_not_start_after_a_return()
    {
        using var game = new NewcomersGame(day: 3);
        game.GoTo(SceneNames.Menu);
        game.User.GetMapData("map-1")!.structures.findStructureByID("barricade-right-1")!.status = nameof(Fenholt.Buildings.Building.State.Destroyed);
        // The first load has already put lesson progress into the current try. Clearing it lets
        // the second load decide afresh, with the wall in ruins.
        game.User.progress.CurrentTry!.Memory.Clear();
        game.GoTo(SceneNames.Level);
        game.Run(0.2f);
        Assert.Equal("", game.Told);
        var wall = game.World.Scenes.Active.FindAll<Building>().Single(static building => building.buildingID == "barricade-right-1");
        // Rebuilding is started and finished at once. The wall then stands again, so the ruin can
        // no longer be the reason for silence after the return, and the skipped lesson has to be
        // remembered as such.
        wall.ReconstructDestroyedBuilding();
        wall.upgradesModule.FinishBuilding();
        game.Find<ReturnToMetaModule>().ReturnToMetaByUserIntent();
        game.GoTo(SceneNames.Level);
        game.Run(0.2f);
        Assert.Equal("", game.Told);
    }

    [Fact]
    public void Skipping_the_day_ends_its_lessons()
    {
        using var game = new NewcomersGame(day: 1);
        game.Run(2);
        foreach (var key in (Key[])[Key.Enter, Key.F, Key.Enter]) game.Tap(key);
        // All pages are closed, but the lesson still runs. This makes sure that it is the skipped
        // day which ends it below.
        Assert.NotNull(game.Manager.CurrentState);
        game.Find<SkipNightModule>().SpeedUp();
        Assert.True(game.RunUntil(() => game.Find<DayNightCycle>().CurrentPhase == DayPhase.Night, 60));
        Assert.Null(game.Manager.CurrentState);
        // The night starts again from its save.
        game.GoTo(SceneNames.Level);
        Assert.Equal("", game.Told);
    }

    [Fact]
    public void Playing_on_closes_the_texts_of_a_lesson()
    {
        using var game = new NewcomersGame(day: 1);
        game.Run(2);
        var before = game.Told;
        game.Hold(Key.A, 0.6f);
        // He has not had the time to read it.
        Assert.Equal(before, game.Told);
        // Allows 0.04 seconds for each character, so a text of 100 characters stays for about 4
        // seconds of play before it must be gone.
        game.Run(before.Length * 0.04f);
        Assert.NotEqual(before, game.Told);

        // The player calls his pigs before the lesson about it.
        game.GoTo(game.Find<RecruitmentSystem>().FindAnyPig());
        // One call may not be enough, so W is tried up to 12 times with a pause of 2 after each.
        // The loop stops as soon as the lesson about the left wall runs, and the assertion below
        // catches the case where it never does.
        for (var i = 0; i < 12 && game.Manager.CurrentState is not TutorialLeftBarricadeRepairState; i++)
        {
            game.Tap(Key.W);
            game.Run(2);
        }
        Assert.IsAssignableFrom<TutorialLeftBarricadeRepairState>(game.Manager.CurrentState);
    }

    [Fact]
    public void No_lesson_covers_the_end_of_a_day()
    {
        using var game = new NewcomersGame(day: 0);
        game.Hold(Key.D, 0.5f);
        Assert.True(game.RunUntil(() => game.Told.Contains("from the left"), 20));
        var hero = game.Find<Player>();
        // Far more damage than the hero can take, dealt while a lesson text is open. The text must
        // give way to the window shown at his death.
        hero.ReceiveDamage(10000, IDamageable.DamageType.Natural);
        game.Run(2);
        Assert.Equal(("", true), (game.Told, game.Find<LooseWindows>().playerDeadLooseWindow.windowHolder.Active));
    }

    /// <summary>The large button on the map starts a whole day.</summary>
    [Fact]
    public void The_first_lessons_take_place_in_the_evening_even_if_the_day_is_started_in_the_morning()
    {
        using var game = new NewcomersGame(day: 0, inEvening: false);
        Assert.Contains("Welcome", game.Told);
        Assert.Equal(DayPhase.Sunset, game.Find<DayNightCycle>().CurrentPhase);
    }

    [Fact]
    public void The_second_day_has_lessons_even_if_it_is_started_in_the_evening()
    {
        using var game = new NewcomersGame(day: 1, inEvening: true);
        Assert.Contains("woodcutters", game.Told);
        game.Run(0.8f);
        // Measures the distance from the hero to the nearest woodcutter. One must be within 8, so
        // that the lesson has somebody to show even at this hour.
        Assert.InRange(game.World.Scenes.Active.FindAll<WoodCutterObject>().Min(pig => MathF.Abs(pig.Position.X - game.Find<Player>().Position.X)), 0, 8);
    }

    [Fact]
    public void The_lessons_of_the_first_evening_continue_after_a_revival()
    {
        using var game = new NewcomersGame(day: 0);
        game.World.Input.Press(Key.D);
        game.Run(7);
        var hero = game.Find<Player>();
        Assert.InRange(hero.Position.X, 16, 21);
        // D is still pressed here, since it is released only on the next line. Standing therefore
        // means that the hero was stopped on his way, not that the player let go.
        Assert.Equal((MovementDirection.Stand, 1f), (hero.movement.Direction, hero.movement.Transform.LocalScale.X));
        game.World.Input.Release(Key.D);
        Assert.True(game.RunUntil(() => game.Enemies.Any(), 20));
        hero.ReceiveDamage(10000, DamageType.Natural);
        game.Run(2);
        Assert.Equal("", game.Told);
        // Invokes the handler of the window's second button directly, which revives the hero. Time
        // is paused until the revival is over.
        game.Find<LooseWindows>().playerDeadLooseWindow.AlternativeActionBut!.onClick.Invoke();
        Assert.True(game.RunUntil(() => !game.World.Time.IsPaused, 40));
        game.BeatAll();
        Assert.True(game.RunUntil(() => game.Told.Contains("from the right"), 15));
    }

    [Fact]
    public void The_fourth_day_teaches_to_build_a_wall_and_an_archery()
    {
        using var game = new NewcomersGame(day: 3);
        var (wall, archery) = (Building("barricade-right-2"), (ProductionBase)Building("bow_production-1"));
        Assert.Contains("second wall", game.Told);
        game.ReadOn();
        game.ReadOn();
        // The day is already complete after the first two pages. The building steps below still
        // follow, but they no longer decide the mark.
        Assert.True(game.Lessons.CheckIfComplete(3));
        // At another sign the key would buy something else.
        game.GoTo(Building("tent-right-1").Position.X);
        Assert.False(game.RunUntil(() => game.Told.Length > 0, 3));
        game.GoTo(wall.Position.X);
        Assert.True(game.RunUntil(() => game.Told.Contains("at the sign with F"), 3));
        game.ReadOn();
        game.ReadOn(Key.F);
        Assert.Equal(Fenholt.Buildings.Building.State.InConstruction, wall.state);
        Assert.Contains("scaffold", game.Told);
        wall.upgradesModule.FinishBuilding();

        // No time runs between the end of the building and this check, so the lesson has to move
        // on during FinishBuilding itself. The same holds for the two steps of the archery.
        Assert.Contains("archery", game.Told);
        game.ReadOn();
        archery.StartUpgrade();
        archery.upgradesModule.FinishBuilding();
        Assert.Contains("make bows", game.Told);
        game.ReadOn();
        archery.SwitchProductionMode(true);
        Assert.Contains("becomes an archer", game.Told);
        game.ReadOn();
        Assert.Null(game.Manager.CurrentState);

        // Shares its name with the type: Building("...") is a call of this function, while
        // FindAll<Building> means the type. Single throws if the id is missing or appears twice.
        Building Building(string id) => game.World.Scenes.Active.FindAll<Building>().Single(building => building.buildingID == id);
    }

    [Fact]
    public void The_lesson_about_bows_is_skipped_if_they_are_already_made()
    {
        using var game = new NewcomersGame(day: 3);
        // The lesson has not begun, so its object may be inactive and has to be searched for
        // explicitly.
        var lesson = game.World.Scenes.Active.Find<BuildArcherWorkshopState>(includeInactive: true)!;
        lesson.archerWorkshop.StartUpgrade();
        lesson.archerWorkshop.upgradesModule.FinishBuilding();
        game.Manager.SetNewState(lesson);
        // Production is switched on only after the lesson has been set, so the lesson must notice
        // it while running and end without showing a text.
        lesson.archerWorkshop.SwitchProductionMode(true);
        game.Run(0.5f);
        Assert.Equal(("", null), (game.Told, game.Manager.CurrentState));
    }

    [Fact]
    public void Additional_presses_after_a_lesson_buy_nothing()
    {
        using var game = new NewcomersGame(day: 1);
        var coins = game.User.resources.getResource(DataStrings.Resources.coins)!;
        (coins.value, var hall) = (100, game.World.Scenes.Active.FindAll<Building>().Single(static building => building.buildingID == "townhall-1"));
        game.GoTo(hall.Position.X);
        game.Run(2);
        // Closes the pages with F, the key that also buys at the town hall. The limit of 9 keeps
        // the loop from running forever if a text never closes.
        for (var pages = 0; game.Told.Length > 0 && pages < 9; pages++) game.ReadOn(Key.F);
        for (var presses = 0; presses < 9; presses++) game.Tap(Key.F);
        // Nine more presses must leave all 100 coins. The last press, made through ReadOn, does
        // start the building, so the key is blocked only for a time.
        Assert.Equal(100, coins.value);
        game.ReadOn(Key.F);
        Assert.Equal(Fenholt.Buildings.Building.State.InConstruction, hall.state);
    }

    [Fact]
    public void A_lesson_ends_if_the_player_cannot_pay_for_its_building()
    {
        using var game = new NewcomersGame(day: 3);
        game.ReadOn();
        game.ReadOn();
        // While the player can pay, the lesson must wait. This proves that the loss of the coins
        // below is what ends it.
        Assert.False(game.RunUntil(() => game.Manager.CurrentState is null, 2));
        game.User.resources.tryDecreaseResourceCount(DataStrings.Resources.coins, game.User.resources.tryGetResourceCount(DataStrings.Resources.coins));
        Assert.True(game.RunUntil(() => game.Manager.CurrentState is null, 2));
    }

    [Fact]
    public void The_archery_is_explained_even_if_the_player_cannot_pay_for_it()
    {
        using var game = new NewcomersGame(day: 3);
        game.User.resources.getResource(DataStrings.Resources.coins)!.value = 0;
        game.Manager.SetNewState(game.Find<BuildArcherWorkshopState>());
        Assert.Contains("archery", game.Told);
        game.ReadOn();
        // Unlike the wall, the archery is explained first. Only after the text is read does the
        // lesson end for want of coins.
        Assert.True(game.RunUntil(() => game.Manager.CurrentState is null, 2));
    }

    [Theory]
    [InlineData(1, "", true)]
    [InlineData(1, "had", false)]
    [InlineData(4, "", false)]
    // On another computer, which knows nothing about the lessons.
    [InlineData(0, "won", false)]
    [InlineData(1, "won", false)]
    [InlineData(1, "won, cleared", true)]
    // Won without them on the computer of the first evening.
    [InlineData(1, "won, began here", true)]
    public void Lessons_are_given_once(int day, string before, bool areGiven)
    {
        using var game = new NewcomersGame(day, Scenes.SceneNames.Menu, inEvening: false);
        // The words in the parameter choose the steps: "had" marks the day's lessons as given, a
        // start of "won" marks the day as passed, and the endings clear that mark or set the one
        // of day 0. They are applied in the menu because the level decides on loading whether to
        // teach.
        if (before == "had") game.Lessons.SaveCompleteStateByDay(day);
        // Also writes false for "" and "had", so the result does not depend on how the game
        // prepared the day.
        game.User.getDayData("map-1", "set-1", day)!.Passed = before.StartsWith("won");
        // A cleared mark is not the same as one that was never set: day 1 when won is taught again
        // after clearing, but not without it.
        if (before.EndsWith("cleared")) game.Lessons.ClearStateByDay(day);
        if (before.EndsWith("began here")) game.Lessons.SaveCompleteStateByDay(0);
        game.GoTo(Scenes.SceneNames.Level);
        game.Run(0.2f);
        Assert.Equal((areGiven, areGiven), (TutorialManager.isActive, game.Told.Length > 0));
    }

    [Fact]
    public void Another_player_gets_his_own_lessons()
    {
        using var game = new NewcomersGame(day: 1);
        game.Lessons.SaveCompleteStateByDay(1);
        game.Lessons.SaveCompleteStateByDay(7);
        game.GoTo(Scenes.SceneNames.Menu);
        game.User.preferences.SetString("CURRENT_GAME_PLAYER_KEY", "another player");
        game.GoTo(Scenes.SceneNames.Level);
        // The new player is taught day 1 although it was marked complete before. The mark of day 7
        // stays, so the change of player does not wipe all marks.
        Assert.Equal((true, true), (TutorialManager.isActive, game.Lessons.CheckIfComplete(7)));
    }
}

file static class Pigs
{
    /// <summary>
    /// Takes whichever woodcutter the search finds first, and returns only his horizontal position.
    /// The squad serves just to reach the scene, so the pig need not belong to it. A scene without
    /// woodcutters makes this throw.
    /// </summary>
    public static float FindAnyPig(this RecruitmentSystem squad) => squad.Object.Scene!.Find<WoodCutterObject>()!.Position.X;
}
