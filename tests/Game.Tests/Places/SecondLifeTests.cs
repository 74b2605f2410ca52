/*
 * Lets the hero die among enemies in four places, revives him and checks that he can run to safety
 * before his protection ends. GoThere brings him into the crowd and returns the X of his refuge,
 * and Near tells when enough enemies have gathered. The test then kills him, confirms the revival
 * with Enter, and holds the run keys towards the refuge. Underground, the refuge is the door back
 * up, which he still has to use.
 */
namespace Fenholt.Tests;

/// <summary>The hero dies in the middle of a crowd and is revived there.</summary>
public sealed class SecondLifeTests
{
    const float Untouchable = 5;

    [Theory]
    [InlineData("road")]
    [InlineData("pit")]
    [InlineData("crypt")]
    [InlineData("den")]
    public void The_revived_hero_is_invulnerable_long_enough_to_escape(string place)
    {
        using var game = new PlayedGame(day: 4);
        var (scene, hero) = (game.Scene, game.Scene.Find<Player>()!);
        game.GoToHour(place == "road" ? 19 : 10);
        var way = GoThere(game, place);
        Assert.True(game.RunUntil(() => Near(scene, hero).Count() >= 2, 20), "no enemy came");

        while (!game.World.Time.IsPaused) hero.ReceiveDamage(50, DamageType.Default);
        // The number of presses is limited, so that a failed revival ends in a failed check and
        // not in an endless loop.
        for (var taps = 0; taps < 10 && game.World.Time.IsPaused; taps++)
        {
            game.Run(0.5f);
            game.Hold(Key.Enter, 0.1f);
        }
        var left = hero.Health;
        Assert.Equal(hero.MaxHealth / 2, left, 1f);
        Assert.True(hero.halo!.ActiveInHierarchy);
        var order = hero.Object.GetBelow<SortingGroup>()!.Order;
        // The revived hero has to be drawn in front of all enemies. Those without a sorting group
        // are compared by the order of their rig.
        Assert.All(scene.FindAll<Enemy>(), enemy => Assert.True((enemy.Object.GetBelow<SortingGroup>()?.Order ?? enemy.Object.GetBelow<Rig>()!.Order) < order));

        // The player looks around for a moment first.
        var aside = scene.Find<Aside>()!;
        // Another remark is already showing, and the hint about his protection has to replace it.
        aside.Say("Behind you!");
        // This second is taken from the protected time, so less remains for the escape.
        game.Run(1);
        Assert.Equal((Phrase.Of("hero.untouchable"), 1f), (aside.words.Phrase, aside.Require<CanvasGroup>().Alpha));
        var run = way < hero.Position.X ? Key.A : Key.D;
        game.World.Input.Press(run);
        game.World.Input.Press(Key.LeftShift);
        // Stops on arrival or when the halo goes out, and after five seconds at the latest. Health
        // is checked right here, because he may be hurt on the rest of the way.
        game.RunUntil(() => MathF.Abs(hero.Position.X - way) < 1 || !hero.halo.ActiveInHierarchy, Untouchable);
        Assert.True(hero.Health >= left, "he was hurt");
        game.RunUntil(() => MathF.Abs(hero.Position.X - way) < 1, 5);
        game.World.Input.ReleaseAll();
        if (place != "road") game.Hold(Key.F, 0.1f);
        game.Run(4);
        Assert.True(hero.Health > 0 && !game.World.Time.IsPaused && !hero.InDungeon, $"health {hero.Health} at {hero.Position}");
    }

    static IEnumerable<Enemy> Near(Scene scene, Player hero) =>
        scene.FindAll<Enemy>().Where(enemy => enemy.Health > 0 && System.Numerics.Vector3.Distance(enemy.Position, hero.Position) < 4);

    /// <returns>The position at which the hero is safe.</returns>
    static float GoThere(PlayedGame game, string place)
    {
        var (scene, hero) = (game.Scene, game.Scene.Find<Player>()!);
        switch (place)
        {
            case "road":
                hero.movement.Position = hero.Position with { X = 60 };
                for (var i = 0; i < 8; i++)
                {
                    var enemy = scene.Find<ObjectPool>()!.GetPooledObject("zombie")!;
                    enemy.Object.SetActive(true);
                    // The zombies stand in pairs on both sides: numbers 0 and 1 at 1.5 units, 2
                    // and 3 at 2.5, and the last two at 4.5.
                    enemy.Position = hero.Position + new System.Numerics.Vector3((i % 2 == 0 ? 1 : -1) * (1.5f + i / 2), 0, 0);
                }
                return 20;
            case "pit":
                var hole = scene.Find<HoleDungeonController>()!;
                return Enter(hole.exitDoor.leadRoom!, hole.playerSpot.Position.X + 4);
            case "den":
                // The depth limit picks the cocoons in the den, and the smallest X is the one
                // furthest to the left.
                var nearest = scene.FindAll<SpiderCocoon>().Where(static cocoon => cocoon.Position.Y < -50).Min(static cocoon => cocoon.Position.X);
                return Enter(scene.Find<SpiderDungeon>()!._enterRoom.Door.leadRoom!, nearest);
            default:
                scene.Find<Crypt>()!.Break();
                var way = Enter(scene.Find<Crypt>()!.door!, scene.Find<VampireWakeUpTriggerZone>()!.Position.X);
                game.Run(0.5f);
                game.Hold(Key.Space, 0.1f);
                return way;
        }

        float Enter(Room entrance, float trouble)
        {
            game.UseAt(entrance.Door);
            // The refuge is the door inside the room, which leads back to the entrance.
            var way = entrance.Door.leadRoom!.Door.Position.X;
            hero.movement.Position = hero.Position with { X = trouble };
            return way;
        }
    }
}
