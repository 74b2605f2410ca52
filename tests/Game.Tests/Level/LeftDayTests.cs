/*
 * Changes a day, leaves it through LeaveAndComeBack and checks what the reloaded level still
 * knows. One test compares the whole impression of the level, taken by LookAt, at twelve hours of
 * the day; the others use things up and make sure that these stay gone and the rest remains. A
 * return loads the level anew, so components have to be looked up again afterwards, and values
 * from before serve for comparison.
 */
namespace Fenholt.Tests;

/// <summary>Leaves a day by the pause menu and continues it from the map.</summary>
public sealed class LeftDayTests
{
    [Fact]
    public void A_day_continues_unchanged_after_leaving_it_at_any_hour()
    {
        using var game = new PlayedGame(day: 4);
        game.Scene.Find<Player>()!.IsImmortal = true;
        // A tutorial clip would stop the clock.
        var clips = game.Scene.Find<TutorialVideosBinder>()!;
        clips.SetKnown(clips.groupWithDialogue);
        game.Scene.Find<ResourceManager>()!.mushrooms.ChangeValue(3);
        game.Scene.Find<GameManager>()!.Pigs.CountFallen(default);
        var coins = game.User.resources.tryGetResourceCount(DataStrings.Resources.coins);
        // Runs from 6.2 to 17.2 in steps of one hour, which makes twelve returns, the last one
        // shortly before nightfall.
        for (var hour = 6.2f; hour < 18; hour++)
        {
            game.GoToHour(hour);
            // Gives music and lamps the time to change.
            game.Run(0.5f);
            var (left, clock) = (LookAt(game), Clock(game));
            LeaveAndComeBack(game);
            Assert.InRange(Clock(game), clock, clock + 0.1f);
            // The hero of the reloaded scene is another object and needs the setting again.
            game.Scene.Find<Player>()!.IsImmortal = true;
            game.Run(0.1f);
            var before = Clock(game);
            game.Run(1);
            // One second is about a fifteenth of an hour on the clock, or 0.067, so time must run
            // at its usual speed after the return.
            Assert.Equal(0.07f, Clock(game) - before, 0.01f);
            game.Run(3.5f);
            Assert.Equal(left, LookAt(game));
        }
        Assert.Equal(coins, game.User.resources.tryGetResourceCount(DataStrings.Resources.coins));
    }

    [Fact]
    public void Nothing_can_be_taken_twice_by_leaving_the_day()
    {
        using var game = new PlayedGame(day: 1);
        var (hero, caravan, hole) = (game.Scene.Find<Player>()!, game.Scene.Find<Caravan>()!, game.Scene.Find<HoleDungeonController>()!);
        (hero.IsImmortal, caravan._caravanTutorial, game.User.resources.getResource(DataStrings.Resources.coins)!.value) = (true, [], 100);
        game.GoToHour(9);
        game.UseAt(caravan.buyFunc);
        Assert.Null(caravan.FirstSlave);
        // Takes from the first part until the list is empty, so it does not matter how many calls
        // a part needs.
        for (var sacks = Sacks(game); sacks.resources is [var part, ..];) sacks.Lessen(part);
        game.UseAt(hole.exitDoor.leadRoom!.Door);
        hero.movement.Position = hero.Position with { X = hole.playerSpot.Position.X + 2 };
        game.Run(1.3f);
        Assert.Equal(2, hero.recruitSystem.BackRecruits.Count);

        LeaveAndComeBack(game);
        game.Run(0.5f);
        Assert.Equal((true, null), (game.Scene.Find<Caravan>()!.IsHere, game.Scene.Find<Caravan>()!.FirstSlave));
        Assert.False(game.Scene.Find<HoleDungeonController>()!.IsActive || Sacks(game).Object.Active);
        Assert.Contains(game.Scene.FindAll<FarmResources>(), static heap => heap.isOnceADay);

        // Inactive heaps are included because the sacks are inactive once they are empty. The
        // leftmost heap is taken so that both visits mean the same one.
        static FarmResources Sacks(PlayedGame game) =>
            game.Scene.FindAll<FarmResources>(includeInactive: true).Where(static heap => heap.isOnceADay).MinBy(static heap => heap.Position.X)!;
    }

    [Fact]
    public void Only_things_that_were_not_picked_up_are_there_after_a_return()
    {
        using var game = new PlayedGame(day: 1);
        game.Scene.Find<Player>()!.IsImmortal = true;
        game.Run(0.5f);
        var coins = game.User.resources.tryGetResourceCount(DataStrings.Resources.coins);
        var hoard = Below(game);
        Assert.Equal(DepthsValues.CoinsInDen, hoard.Count);
        // Three coins stay on the ground and the rest go into the purse, which gives the expected
        // gain of Count - 3 after the return.
        foreach (var coin in hoard.Skip(3)) coin.PickUp(0.8f, game.Scene.Find<ResourceManager>()!);
        game.Scene.Container.Create(Templates.Coin, new Vector3(-300, -4, 0));
        // Each part has two coins.
        for (var i = 0; i < 3; i++) Rubbish(game).Lessen(Rubbish(game).resources[0]);
        // Digs until a health of 5 is left; the loop lowers the health itself, next to the call of
        // Lessen in each round.
        for (var mound = game.Scene.Find<HoleBuryWorkers>()!; mound._buryHealth > 5; mound._buryHealth--) mound.Lessen(mound.resources[0]);

        LeaveAndComeBack(game);
        game.Run(0.5f);
        Assert.Equal(coins + hoard.Count - 3, game.User.resources.tryGetResourceCount(DataStrings.Resources.coins));
        Assert.Equal(hoard.Take(3).Select(static coin => coin.Position), Below(game).Select(static coin => coin.Position));
        Assert.Single(game.Scene.FindAll<Coin>(), static coin => coin.Position == new Vector3(-300, -4, 0));
        Assert.Equal(2, Rubbish(game).resources.Count);
        // Three coins were taken from parts of two, so the first part is gone and the second is
        // half used. If that loss was kept, one more coin removes it and a single part remains.
        Rubbish(game).Lessen(Rubbish(game).resources[0]);
        Assert.Single(Rubbish(game).resources);
        var barrow = game.Scene.Find<HoleBuryWorkers>()!;
        Assert.Equal((5, true), (barrow._buryHealth, barrow._buryObjects[1].Active));

        static List<Coin> Below(PlayedGame game) => game.Scene.FindAll<Coin>().FindAll(static coin => coin.Position.Y < -50);
        static FarmResources Rubbish(PlayedGame game) =>
            game.Scene.FindAll<FarmResources>().MinBy(static heap => MathF.Abs(heap.Position.X - HarvestValues.Trash[0]))!;
    }

    static void LeaveAndComeBack(PlayedGame game)
    {
        game.Scene.Find<ReturnToMetaModule>()!.ReturnToMetaByUserIntent();
        Assert.True(game.PlayUntil(() => game.IsIn(SceneNames.Meta), limit: 30));
        game.World.Scenes.Find<SceneLoaderService>()!.LoadScene(SceneNames.Level, withtransition: true, withDelay: false, seconds: 0);
        Assert.True(game.PlayUntil(() => game.IsInLevel, limit: 30));
    }

    static float Clock(PlayedGame game) => game.Scene.Find<DayNightCycle>()!.dayTime.ToHours(ignoreDays: false);

    /// <summary>
    /// The sky is the visible one drawn on top: among repeating sky sprites with more than half
    /// opacity, the one with the highest order.
    /// </summary>
    static Seen LookAt(PlayedGame game) => new(
        game.Scene.Find<DayNightCycle>()!.CurrentPhase, game.Scene.Find<Watch>()!.dayText.Text,
        Path.GetFileNameWithoutExtension(game.World.Scenes.Find<AmbientMusicSys>()!._musicSource.Clip!.Name),
        game.Scene.FindAll<SpriteRenderer>()
            .Where(static sky => sky is { Layer: SortingLayer.Sky, Repeats: true, Color.A: > 0.5f })
            .MaxBy(static sky => sky.Order)!.Object.Name,
        string.Join(" ", game.Scene.FindAll<Celestial>().Select(static body => body.Object.Name)),
        game.Scene.FindAll<TimedLight>().Any(static lamp => lamp.Require<SceneLight>().Enabled),
        game.Scene.Find<ResourceManager>()!.mushroomText!.Text, game.Scene.Find<GameManager>()!.Pigs.FallenToday);

    /// <summary>
    /// A record compares by value, so Assert.Equal checks all fields. The celestial bodies are
    /// joined into one text, since a list would be compared by reference.
    /// </summary>
    sealed record Seen(DayPhase Phase, string Day, string Music, string Sky, string Bodies, bool LampsBurn, string Mushrooms, int FallenPigs);
}
