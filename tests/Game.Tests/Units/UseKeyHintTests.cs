/*
 * Sweeps the hero across a prepared level and checks that wherever a use key hint is visible, a
 * press has a receiver. The preparation finishes buildings, buys, breaks the crypt and gets the
 * alchemy stand to ask for mushrooms, so that their hints can turn up in the sweep.
 */
namespace Fenholt.Tests;

public class UseKeyHintTests
{
    const int DayWithoutLessons = 4;

    [Fact]
    public void The_use_key_is_shown_only_where_it_does_something()
    {
        using var game = new NewcomersGame(DayWithoutLessons);
        game.World.Scenes.Find<SessionPersistantInfo>()!.SetTutorialCompleted(true);
        var (scene, hero) = (game.World.Scenes.Active, game.Find<Player>());
        hero.IsImmortal = true;
        foreach (var building in scene.FindAll<Building>().Where(static building => building.state == Building.State.NotConstructed))
        {
            building.StartUpgrade();
            building.upgradesModule.FinishBuilding();
        }
        game.Find<BuyFuncEventExtender>().Buy();
        game.Find<Crypt>().Break();
        // A pig is placed one step from the stand, called with W and sent to work with S, which
        // brings the stand to the state the sweep needs.
        var (stand, pig) = (game.Find<AlchemyStand>(), game.Find<WoodCutterObject>());
        game.GoTo(stand.Position.X);
        pig.Position = pig.Position with { X = stand.Position.X + 1 };
        game.Run(0.2f);
        game.Tap(Key.W);
        game.Run(0.5f);
        game.Tap(Key.S);
        Assert.True(game.RunUntil(() => stand.WantsMushrooms, 10));

        List<string> idle = [];
        HashSet<UseKeyHint> seen = [];
        for (var x = DepthsValues.VampireCrypt - 10; x < DepthsValues.SpiderDen + 10; x += 0.7f)
        {
            game.GoTo(x);
            game.Run(0.06f);
            game.BeatAll();
            if (game.Find<TutorialVideoController>().ShowingTutorial) game.ReadOn();
            foreach (var hint in scene.FindAll<UseKeyHint>().Where(static hint => hint.canvas.Enabled))
            {
                seen.Add(hint);
                // A press can go to the nearest use key, to OnUse or to OnSpareUse. The hint is
                // idle only if all three are null.
                if ((UseKey.Nearest(x) ?? InputEvents.OnUse ?? InputEvents.OnSpareUse) is null)
                    idle.Add($"{hint.Object.Transform.Parent?.Object.Name} seen from {x}");
            }
        }
        Assert.Empty(idle);
        // These two checks keep the sweep from passing merely because hardly any hints appeared.
        Assert.Contains(seen, hint => hint.Object.GetAbove<AlchemyStand>() == stand);
        Assert.True(seen.Count > 6, $"Only {seen.Count} hints were seen");
    }
}
