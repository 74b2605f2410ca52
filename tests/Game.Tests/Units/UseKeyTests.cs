/*
 * Plays through what the use key F does near offers, doors and speeches, and which words the
 * player sees there. Each test gets its own game from the constructor, with an empty purse, and
 * moves the hero with StandAt, which also reads away speeches that hold the key. Tests about the
 * prisoner start from StandBeforePrisoner, whose offer answers a press with the missing coins.
 * That answer shows whether a press reached the offer or was swallowed by a speech.
 */
namespace Fenholt.Tests;

public sealed class UseKeyTests : IDisposable
{
    readonly PlayedGame _game = new(day: 5);
    readonly Player _hero;

    public UseKeyTests()
    {
        _hero = _game.Scene.Find<Player>()!;
        _hero.IsImmortal = true;
        // With no coins, a press at an offer buys nothing and the shortage equals the whole price.
        _game.User.resources.getResource(DataStrings.Resources.coins)!.value = 0;
        // Otherwise the elder would explain grenades in the morning.
        _game.User.progress.inventory.FindItemData("grenade")!.count = 0;
        _game.GoToHour(9);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void At_most_one_key_is_shown_and_it_says_what_it_does()
    {
        var offers = new HashSet<string>();
        for (var x = WildsValues.GraveyardRight; x < WildsValues.GreenFog; x += 1.5f)
        {
            StandAt(x);
            // Only enabled canvases count as shown, because hints stay in the scene while hidden.
            var keys = _game.Scene.FindAll<UseKeyHint>().FindAll(static key => key.canvas.Enabled);
            Assert.InRange(keys.Count, 0, 1);
            if (keys.Count == 0) continue;
            // Signs need a moment to fade in.
            Assert.True(_game.RunUntil(() => _game.WordsAround(x).Length > 0, limit: 1), $"No word at {x}");
            offers.UnionWith(_game.WordsAround(x));
        }
        // The pig in the stump hides at first.
        var stump = _game.Scene.Find<PigStumpEventController>()!.Position.X;
        StandAt(stump);
        _game.Run(4);
        offers.UnionWith(_game.WordsAround(stump));
        // The first set must be contained in the second, so further offers on the way do not fail
        // the test.
        Assert.Superset(
            new HashSet<string>
            {
                "Barricade", "Tower", "Town Hall", "Archery", "Lab shop", "Talk", "Open", "Set him free", "Coax him out",
                "Spiders live down there, and they are hungry",
            },
            offers);
    }

    [Fact]
    public void The_player_is_told_how_many_coins_are_missing_for_a_prisoner()
    {
        var offer = _game.Scene.Find<Caravan>()!.buyFunc;
        StandAt(offer.Position.X);
        _game.Hold(Key.F, 0.05f);
        Assert.Contains($"{offer.Price} coins short", _game.WordsAround(offer.Position.X));
        // The shortage message gives way to the normal offer within three seconds.
        _game.Run(3);
        Assert.Contains("Set him free", _game.WordsAround(offer.Position.X));
    }

    [Fact]
    public void A_press_just_after_a_speech_has_ended_by_itself_does_nothing()
    {
        var x = StandBeforePrisoner().Position.X;
        var story = _game.Scene.Find<StoryTeller>()!;
        ConversationLine[] tale = [new("Out there they wait.")];
        // An asked speech holds the use key, and this one closes by itself after a second without
        // any key press.
        story.Tell(tale, seconds: 1, isAsked: true);
        Assert.True(_game.RunUntil(() => story.IsTelling(tale), limit: 5));
        Assert.True(_game.RunUntil(() => !story.IsTelling(tale), limit: 5));
        // A player may press to read on just as the speech closes. That press must not reach the
        // offer, but one two seconds later must.
        _game.Hold(Key.F, 0.05f);
        Assert.DoesNotContain(_game.WordsAround(x), static word => word.EndsWith("coins short"));
        _game.Run(2);
        _game.Hold(Key.F, 0.05f);
        Assert.Contains(_game.WordsAround(x), static word => word.EndsWith("coins short"));
    }

    [Fact]
    public void Talk_that_the_player_has_not_asked_for_leaves_the_use_key_free_and_continues_with_enter()
    {
        var (offer, story) = (StandBeforePrisoner(), _game.Scene.Find<StoryTeller>()!);
        ConversationLine[] remark = [new("Mind the cart.")];
        story.Tell(remark);
        Assert.True(_game.RunUntil(() => story.IsTelling(remark), limit: 5));
        _game.Hold(Key.F, 0.05f);
        // The press reaches the offer although the remark is still being told.
        Assert.Contains($"{offer.Price} coins short", _game.WordsAround(offer.Position.X));
        Assert.True(story.IsTelling(remark));
        // Two presses of Enter are enough to close a remark of one line.
        for (var presses = 0; presses < 2; presses++)
        {
            _game.Hold(Key.Enter, 0.05f);
            _game.Run(0.1f);
        }
        Assert.False(story.IsTelling(remark));

        // A player who asks for the current speech reads on with the use key.
        story.Tell(remark);
        Assert.True(_game.RunUntil(() => story.IsTelling(remark), limit: 5));
        // Telling the same lines again as asked turns the running remark into one that holds the
        // use key.
        story.Tell(remark, isAsked: true);
        Assert.True(UseKey.IsTaken);
    }

    [Fact]
    public void At_a_door_the_use_key_turns_all_pages_before_it_leads_away()
    {
        StandAt(DepthsValues.Hole);
        // Speeches set off by the arrival get three seconds to begin. The second StandAt then
        // reads them and puts the hero back at the hole.
        _game.Run(3);
        StandAt(DepthsValues.Hole);
        var story = _game.Scene.Find<StoryTeller>()!;
        ConversationLine[] call = [new("Listen."), new("There is somebody.")];
        story.Tell(call);
        Assert.True(_game.RunUntil(() => story.IsTelling(call), limit: 5));
        // The loop stops with the speech, so no extra press can open the door. The limit of 20
        // only ends the loop if the speech does not close.
        for (var presses = 0; presses < 20 && story.IsTelling(call); presses++)
        {
            _game.Hold(Key.F, 0.05f);
            _game.Run(0.2f);
        }
        Assert.False(story.IsTelling(call) || _hero.InDungeon);
        _game.Run(1);
        _game.Hold(Key.F, 0.05f);
        Assert.True(_game.RunUntil(() => _hero.InDungeon, limit: 2));

        // Below ground, one press too many must not end the visit.
        _game.Run(1);
        ConversationLine[] welcome = [new("Who is there?")];
        story.Tell(welcome, speaker: MajorDialogueBox.Speaker.Hero);
        Assert.True(_game.RunUntil(() => story.IsTelling(welcome), limit: 5));
        _game.Run(1.1f);
        for (var presses = 0; presses < 9 && story.IsTelling(welcome); presses++) _game.Hold(Key.F, 0.05f);
        _game.Run(1.5f);
        _game.Hold(Key.F, 0.05f);
        // The wait has to run its full two seconds without the hero leaving. Only the press after
        // it may lead him out.
        Assert.False(_game.RunUntil(() => !_hero.InDungeon, limit: 2));
        _game.Hold(Key.F, 0.05f);
        Assert.True(_game.RunUntil(() => !_hero.InDungeon, limit: 2));
    }

    [Fact]
    public void The_use_key_works_at_once_after_enter_has_turned_the_last_page()
    {
        var (offer, story) = (StandBeforePrisoner(), _game.Scene.Find<StoryTeller>()!);
        ConversationLine[] tale = [new("Out there they wait.")];
        story.Tell(tale, isAsked: true);
        Assert.True(_game.RunUntil(() => story.IsTelling(tale), limit: 5));
        // Enter closes the speech here, so F must work with no pause, unlike after a speech that
        // ended by itself.
        for (var presses = 0; presses < 9 && story.IsTelling(tale); presses++) _game.Hold(Key.Enter, 0.05f);
        _game.Hold(Key.F, 0.05f);
        Assert.Contains($"{offer.Price} coins short", _game.WordsAround(offer.Position.X));
    }

    /// <summary>
    /// Returns the prisoner's offer with the hero in front of it and the speeches read. The second
    /// StandAt is needed because the news may begin during the ten seconds and would hold the use
    /// key.
    /// </summary>
    BuyFunc StandBeforePrisoner()
    {
        var offer = _game.Scene.Find<Caravan>()!.buyFunc;
        StandAt(offer.Position.X);
        // The news of the day comes first.
        _game.Run(10);
        StandAt(offer.Position.X);
        return offer;
    }

    /// <summary>
    /// Sets the hero down at x and presses Enter until the game is neither paused nor the use key
    /// taken. Enter turns pages without triggering an offer, as F could. After 60 presses it
    /// returns even if a speech is still open, so the caller's own checks have to notice that.
    /// </summary>
    void StandAt(float x)
    {
        _hero.movement.Position = _hero.Position with { X = x };
        _game.Run(0.1f);
        // A speech keeps the use key until it has been read.
        for (var pages = 0; pages < 60 && (_game.World.Time.IsPaused || UseKey.IsTaken); pages++)
        {
            _game.Hold(Key.Enter, 0.05f);
            _game.Run(0.3f);
        }
    }
}
