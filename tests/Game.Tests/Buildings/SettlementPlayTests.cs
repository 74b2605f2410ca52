/*
 * Runs the whole game from a chosen day and steers it as a player would, with keys, clicks and
 * passing time. The first test leaves the decisions to a Builder with a plan and reads the results
 * from a Diary. The others set up a situation by hand, moving the hero or changing a wall
 * directly, and then check windows, pauses and the user's saved numbers. Time has to run between
 * two inputs, because the game reacts in its own steps.
 */
namespace Fenholt.Tests;

/// <summary>The settlement as a player meets it in the whole game.</summary>
public class SettlementPlayTests
{
    /// <summary>
    /// Plays the first three days of a new settlement. The long run before a release continues until the set is won or lost, without expecting a win.
    /// </summary>
    [Fact]
    public void A_new_player_can_build_hire_and_defend_the_village_without_errors()
    {
        using var game = new PlayedGame(day: 0);
        var player = new Builder(game, Plan.Of("archers"));
        using var diary = new Diary(game, player, seed: 1);
        const int Days = 3;
        // The && binds more tightly than the ||: a lost or won set ends the play in either mode,
        // while the third won day ends it in the short run alone.
        player.Play(() => diary.IsLost || diary.SetsWon > 0 || !TestRun.IsLong && diary.Days.Count(static day => day.IsWon) == Days);
        Assert.True(diary.Days.Count(static day => day.IsWon) >= Days);
        Assert.Empty(diary.Days.SelectMany(static day => day.Errors));
        var bought = diary.Days.SelectMany(static day => day.Bought);
        // Except removes what was bought from the list of what is needed, so an empty result means
        // that the workshop and the archer were both bought.
        Assert.Empty(((string[])["bow_production-1 1", "archer"]).Except(bought));
        Assert.All(diary.Days.Where(static day => day.IsWon), static day => Assert.True(day.Earned > 0));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Skipping_the_day_warns_of_a_wall_that_does_not_protect(bool isRuin)
    {
        using var game = new PlayedGame(day: 2);
        game.GoToHour(10);
        var night = game.Scene.Find<SkipNightModule>()!;
        var wall = game.Scene.FindAll<BuildingBarricade>().First(static wall => wall.state == Building.State.Idle);
        game.Try.barricade_revived = true;
        if (isRuin) wall.DestroyBuilding();
        else wall.StartUpgrade();
        game.Session.Click(night.skipDay!);
        Assert.True(game.World.Time.IsPaused && night.question!.Object.Active);
        // A fallen wall and one under construction both bring up the question, but the word
        // "ruins" may appear for the fallen one alone.
        Assert.Equal(isRuin, night.question.textDisplay.Text.Contains("ruins"));
        game.Run(1);
        game.Session.Tap(Key.Enter);
        // Enter closes the question and lets time go on, but the day has not been skipped: the
        // button can still be used.
        Assert.Equal((false, true), (game.World.Time.IsPaused, night.skipDay!.Interactable));

        wall.ReconstructDestroyedBuilding();
        wall.upgradesModule.FinishBuilding();
        game.Session.Click(night.skipDay);
        // With the wall finished, the same click goes through without a question, and the button
        // is then locked.
        Assert.False(game.World.Time.IsPaused || night.skipDay.Interactable);
    }

    [Fact]
    public void A_few_coins_and_a_woodcutter_become_grenades_in_the_bag()
    {
        using var game = new PlayedGame(day: 4);
        var (hero, laboratory) = (game.Scene.Find<Player>()!, (Laboratory)game.Scene.FindAll<Building>().Single(static building => building is Laboratory));
        game.Run(1);
        game.User.resources.getResource(DataStrings.Resources.coins)!.value = 25;
        var grenades = game.User.progress.inventory.FindItemData("grenade")!;
        // Starting from zero, any count above zero must come from the laboratory.
        grenades.count = 0;

        game.UseAt(laboratory, 1.2f);
        // The building takes all 25 coins.
        Assert.Equal((Building.State.InConstruction, 0), (laboratory.state, game.User.resources.tryGetResourceCount(DataStrings.Resources.coins)));
        // The woodcutter is sent twice: first to finish the building, then to work in it.
        Send(() => laboratory.state == Building.State.Idle);
        Send(() => laboratory.IsActive);
        Assert.True(Wait(() => laboratory.Progress.UnitsReady > 0, 25));
        game.UseAt(laboratory);
        Assert.True(grenades.count > 0);
        // A second press right afterwards was meant for another grenade, not for the building's sign.
        Assert.Equal((false, true), (OpensWindow(after: 0), OpensWindow(after: (float)UseKey.Rest)));

        bool OpensWindow(float after)
        {
            game.Run(after);
            game.Hold(Key.F, 0.05f);
            game.Run(0.2f);
            return game.Scene.Find<BuildingInfoWindow>()!.window.Active;
        }

        // Calls the woodcutter from the fire, goes to the laboratory with him and sends him to work.
        void Send(Func<bool> isDone)
        {
            // Only X is changed, so the hero keeps his height and depth.
            hero.movement.Position = hero.Position with { X = -9 };
            game.Run(0.2f);
            game.Hold(Key.W, 0.05f);
            game.Run(1);
            hero.movement.Position = hero.Position with { X = laboratory.Position.X };
            game.Run(0.2f);
            // The order with S must wait until a woodcutter in one of the hero's two rows is
            // within 4 of the laboratory.
            Assert.True(Wait(
                () => hero.recruitSystem.BackRecruits.Concat(hero.recruitSystem.FrontRecruits).Any(
                    pig => pig is WoodCutterObject && MathF.Abs(pig.Position.X - laboratory.Position.X) < 4),
                20));
            game.Hold(Key.S, 0.05f);
            Assert.True(Wait(isDone, 40));
        }

        // Runs in steps of 0.2 seconds, so a limit of 25 means about 125 steps; the short Enter
        // presses are not counted. The condition is tested once more at the end, so success in the
        // last step still counts.
        bool Wait(Func<bool> isSo, float limit)
        {
            for (; limit > 0 && !isSo(); limit -= 0.2f)
            {
                game.Run(0.2f);
                // Skips the tutorials that appear when a workplace is first used.
                if (game.World.Time.IsPaused) game.Hold(Key.Enter, 0.05f);
            }
            return isSo();
        }
    }

    [Fact]
    public void Acorns_stay_where_they_fell_when_a_day_is_continued()
    {
        using var game = new PlayedGame(day: 4);
        game.Run(0.5f);
        // The place is far to the left, so the acorn can be recognised by its position after the
        // level has been loaded again.
        game.Scene.Container.Create(Templates.Acorn, new Vector3(-300, -4, 0));
        game.Scene.Container.Resolve<GameEventBus>().PostEvent(new SaveStateEvent());
        game.World.Scenes.Load(SceneNames.Level);
        game.Run(1);
        // Single fails if the acorn is lost and also if it comes back twice.
        Assert.Single(game.Scene.FindAll<Acorn>(), static acorn => MathF.Abs(acorn.Position.X + 300) < 0.1f);
    }
}
