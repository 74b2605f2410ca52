/*
 * Checks small scenes of village life: jokes at the gate, the view of the spiders' nest and
 * leaving a level during a cutscene. Each test owns a `NewcomersGame`, places units or the hero by
 * hand, runs some seconds and then inspects texts, camera or log.
 */
namespace Fenholt.Tests;

public class TaleTests
{
    const int DayWithoutLessons = 4;

    [Fact]
    public void When_pigs_leave_the_town_together_one_speaks_and_the_next_answers()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var gate = game.World.Scenes.Active.FindAll<PunchlineTriggerZone>().Single(static zone => zone.Position.X > 0);
        // The texts are copied first because the gate removes a line from its own list when it is
        // spoken.
        var lines = gate._punchlines.ConvertAll(static line => line.Text.Words());
        var pigs = game.World.Scenes.Active.FindAll<UnitObject>().Where(static unit => unit.Get<PunchlineController>() is not null).Take(2).ToArray();
        foreach (var pig in pigs) pig.Position = pig.Position with { X = gate.Position.X };
        game.Run(1);
        Assert.Equal([lines[0]], Spoken());
        game.Run(2);
        Assert.Contains(lines[1], Spoken());
        // Two pigs have spoken, so two lines are used up: a gate with 5 lines would keep 3.
        Assert.Equal(lines.Count - 2, gate._punchlines.Count);

        // The lines disappear with their speakers.
        foreach (var pig in pigs) pig.Object.Destroy();
        game.Run(0.1f);
        Assert.Empty(Spoken());

        // Only lines of this gate count, because pigs at the other gate may be talking too.
        IEnumerable<string> Spoken() =>
            game.World.Scenes.Active.FindAll<DialoguePlayer>().Where(static player => player.Object.GetAbove<IndependantMoveWith>() is not null)
            .Select(static player => player.Require<Label>().Text)
                .Select(static text => System.Text.RegularExpressions.Regex.Replace(text, "<[^>]*>", ""))
                .Where(lines.Contains);
    }

    [Fact]
    public void Pigs_do_not_joke_at_the_gate_while_an_enemy_of_the_night_is_left()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var gate = game.World.Scenes.Active.FindAll<PunchlineTriggerZone>().Single(static zone => zone.Position.X > 0);
        var lines = gate._punchlines.Count;
        var pig = game.World.Scenes.Active.FindAll<UnitObject>().First(static unit => unit.Get<PunchlineController>() is not null);
        var zombie = game.Find<ObjectPool>().GetPooledObject("zombie")!;
        // The zombie stands 200 away from the gate, so its mere existence, not its nearness, must
        // silence the pigs.
        zombie.Position = zombie.Position with { X = gate.Position.X - 200 };
        pig.Position = pig.Position with { X = gate.Position.X };
        game.Run(3);
        Assert.Equal(lines, gate._punchlines.Count);
    }

    [Fact]
    public void The_spiders_nest_is_shown_once_while_the_hero_stands_still()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var (hero, brain, screen) = (
            game.Find<Player>(),
            game.Find<CameraBrain>(),
            game.Find<Fenholt.UI.GameUIController>().gameplayCanvas.Require<CanvasGroup>());
        var nest = game.World.Scenes.Active.FindAll<CutsceneControllerTriggerStarter>().Single()._cutsceneController.Position.X;
        game.GoTo(nest - 24);
        game.Run(1);
        // The hero walks into the trigger from 24 before the nest. The hidden canvas and the
        // camera at the nest show that the scene is running.
        game.Hold(Key.D, 2);
        Assert.Equal(0, screen.Alpha);
        Assert.Equal(nest, brain.Live!.Position.X, 1f);
        var stands = hero.Position.X;
        // Holding A must not move the hero during the scene; the same key works once the canvas is
        // visible again.
        game.Hold(Key.A, 1);
        Assert.Equal(stands, hero.Position.X);

        Assert.True(game.RunUntil(() => screen.Alpha == 1, 5));
        game.Hold(Key.A, 1);
        Assert.True(hero.Position.X < stands - 3);
        game.Hold(Key.D, 2);
        // Walking over the trigger a second time leaves the canvas visible, so the scene did not
        // start again.
        Assert.Equal(1, screen.Alpha);

        // A new start of the program resets the lines, but the scene must still not be repeated.
        NestViewValues.News[^1].SetConversationDone(false);
        game.GoTo(SceneNames.Menu);
        game.GoTo(SceneNames.Level);
        game.GoTo(nest - 24);
        game.Run(1);
        game.Hold(Key.D, 2);
        Assert.Equal(1, game.Find<Fenholt.UI.GameUIController>().gameplayCanvas.Require<CanvasGroup>().Alpha);
    }

    [Fact]
    public void A_level_can_end_during_a_cutscene()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        foreach (var scene in game.World.Scenes.Active.FindAll<CutsceneController>()) scene.StartCutscene(0);
        game.Run(1);
        // Recording begins after the cutscenes have started, so errors from starting them do not
        // count, just those from leaving the level.
        using var log = new LogRecord();
        game.GoTo(SceneNames.Menu);
        Assert.DoesNotContain(log.Errors, static error => error.Contains("Cutscene") || error.Contains("Director"));
    }
}
