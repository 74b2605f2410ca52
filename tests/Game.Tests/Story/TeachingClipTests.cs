/*
 * Plays the level as a newcomer and checks when a teaching clip appears, when it counts as known
 * and how the player moves through several. Each test starts its own NewcomersGame, brings the
 * hero to a place or performs the taught action, and then asks the TutorialVideoController, often
 * through RunUntil. The tests that expect no clip repeat the trip to -14.8 from the first test,
 * which proves that a clip waits there. If that place moves, change it in all of them, or they
 * pass without checking anything.
 */
namespace Fenholt.Tests;

public class TeachingClipTests
{
    /// <summary>
    /// On this day no clip shows by itself in the first two seconds, as the first test confirms, so
    /// a clip seen later comes from what the test did.
    /// </summary>
    const int DayWithoutLessons = 4;

    [Fact]
    public void A_clip_pauses_the_game_once_and_is_never_repeated()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var clips = game.Find<TutorialVideoController>();
        game.Run(2);
        Assert.False(clips.ShowingTutorial);
        game.GoTo(-14.8f);
        Assert.True(game.RunUntil(() => clips.ShowingTutorial, 3));
        Assert.True(game.World.Time.IsPaused);
        Assert.Contains("buy a building with F", clips._text.Text);
        game.ReadOn(Key.Space);
        Assert.Equal((false, false), (clips.ShowingTutorial, game.World.Time.IsPaused));

        // The clip must stay known after a change of scene. The controller is looked up anew
        // below, because the variable belongs to the level that was left.
        game.GoTo(Scenes.SceneNames.Menu);
        game.GoTo(Scenes.SceneNames.Level);
        game.GoTo(-14.8f);
        // False means that the whole wait passed without a clip. The limit of 4 is longer than the
        // 3 that suffice above, so a slightly late clip is still noticed.
        Assert.False(game.RunUntil(() => game.Find<TutorialVideoController>().ShowingTutorial, 4));
    }

    [Fact]
    public void The_clip_about_buildings_is_skipped_after_a_purchase()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        // The upgrade has to start before the trip, since arriving there would show the clip.
        // Single also fails if the id is missing or used twice.
        game.World.Scenes.Active.FindAll<Building>().Single(static building => building.buildingID == "tower-left-1").StartUpgrade();
        game.Run(1);
        game.GoTo(-14.8f);
        Assert.False(game.RunUntil(() => game.Find<TutorialVideoController>().ShowingTutorial, 4));
    }

    [Fact]
    public void The_clip_about_sprinting_is_skipped_after_a_sprint()
    {
        using var game = new NewcomersGame(day: 0);
        var running = game.Find<TutorialVideosBinder>()._tutorials[0];
        // Without this check, clips that were known from the start would let the last assertion
        // pass.
        Assert.All(running, clip => Assert.True(game.Find<TutorialVideoController>().IsNew(clip)));
        // Shift stays pressed while D is held, which turns the walk into a sprint.
        game.World.Input.Press(Key.LeftShift);
        game.Hold(Key.D, 2);
        Assert.All(running, clip => Assert.False(game.Find<TutorialVideoController>().IsNew(clip)));
    }

    [Fact]
    public void The_clip_about_trades_is_skipped_after_a_recruit_has_learnt_one()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var archery = game.World.Scenes.Active.FindAll<ProductionBase>().Single(static building => building.buildingID == "bow_production-1");
        // Assert.Single returns the only element, so the test stops here if a second clip is added
        // to this building.
        var clip = Assert.Single(archery.Require<ProdBase_ProductionState>()._tutorials);
        archery.RecruitChanger!.free = true;
        archery.RecruitChanger.ChangeTo("archer", InstrumentForUnit.Bow);
        archery.RecruitChanger.RecruitChange(game.Find<WoodCutterObject>());
        Assert.True(game.RunUntil(() => !game.Find<TutorialVideoController>().IsNew(clip), 2));
    }

    [Fact]
    public void A_conversation_introduces_the_clip_about_grenades()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var (binder, clips, box) = (game.Find<TutorialVideosBinder>(), game.Find<TutorialVideoController>(), game.Find<MajorDialogueBox>());
        binder.ShowTutorial();
        binder.ShowTutorial(binder.groupWithDialogue);
        Assert.True(game.RunUntil(() => clips.ShowingTutorial, 10));
        game.ReadOn();
        Assert.True(game.RunUntil(() => box.DialogueAppearer.panelOpened, 2));
        Assert.False(clips.ShowingTutorial);
        // One press for each line, so the loop still fits when the conversation gets longer. The
        // clip may only show once the panel has closed.
        for (var line = 0; line < binder._lineForGrenade.Length; line++) game.Tap(Key.Right);
        game.Run(1);
        Assert.Equal((false, true), (box.DialogueAppearer.panelOpened, clips.ShowingTutorial));
    }

    [Fact]
    public void The_player_can_switch_between_several_clips()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        var clips = game.Find<TutorialVideoController>();
        clips.ShowSeveralTutorials([Clip("first"), Clip("second")]);
        game.Run(1);
        Assert.Equal(("first", false), Shown());
        game.ReadOn(Key.Right);
        Assert.Equal(("second", true), Shown());
        // The second press to the left finds no earlier clip and must change nothing. Of the two
        // presses to the right below, one leads to the second clip and the other goes past the
        // end, which closes the window.
        game.Tap(Key.Left);
        game.Tap(Key.Left);
        Assert.Equal(("first", false), Shown());
        game.Tap(Key.Right);
        game.Tap(Key.Right);
        Assert.False(clips.ShowingTutorial);

        (string, bool) Shown() => (clips._text.Text, clips._toPreviousTutorial.Active);
        static VideoTutorial Clip(string text) => new(text, new(text), new(text, static () => new SceneObject()));
    }

    [Fact]
    public void Players_who_have_won_a_set_see_no_clips()
    {
        using var game = new NewcomersGame(DayWithoutLessons, Scenes.SceneNames.Menu);
        // The count is set in the menu, so that it is in place when the level opens.
        game.User.dataAccessor.all_sets_pass_count = 1;
        game.GoTo(Scenes.SceneNames.Level);
        Assert.True(game.World.Scenes.Lasting.Find<SessionPersistantInfo>()!.TutorialCompleted);
        game.GoTo(-14.8f);
        Assert.False(game.RunUntil(() => game.Find<TutorialVideoController>().ShowingTutorial, 4));
    }
}
