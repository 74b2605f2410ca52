/*
 * Plays the celebration of the last night. Build makes the object with the controller, the
 * LastNight component and the words on the screen, and gives Celebrate to the win windows, which
 * thus decide when it begins. The controller's template calls BuildScene, whose timeline moves the
 * camera, turns the moon and shows the stars, while Revellers gets Dancer as its way to make a
 * pig. Everything about the state of the game is read through the LevelRules passed in.
 */
using static Fenholt.Scenes.TenNightsValues;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The celebration after ten won nights. The moon turns white, the pigs dance, and the camera shows the village from wall to wall.</summary>
static class TenNights
{
    /// <summary>
    /// Shared by all dancers. They cheer while "Walk" is false and run while it is true.
    /// </summary>
    static readonly AnimatorController s_dancer = new()
    {
        Bools = ["Walk"],
        States = { new AnimatorState("Dance", PigClips.Cheer).To("Run", "Walk"), new AnimatorState("Run", PigClips.Run).To("Dance", "!Walk") },
    };

    public static SceneObject Build(CutsceneScreen screen, LevelRules rules, GameUIController windows)
    {
        // The template needs a function without parameters, so the lambda carries the rules into
        // BuildScene.
        var controller = new CutsceneController { _cutsceneTemplate = new("Ten nights", () => BuildScene(rules)) };
        var (events, night) = (new CutsceneControllerEventsProvider(), new LastNight { cutscene = controller, heroAt = HeroAt });
        windows.WinWindows.celebration = night.Celebrate;

        var title = Caption(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -24), Size = new(900, 84) }, Phrase.Of("ten-nights.title"), Look.Huge);
        var count = Caption(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 140), Size = new(1700, 60) }, "", Look.Large);
        // One order above the bars of CutsceneScreen, so that the title and the count are drawn
        // over them.
        var words = Screen("Ten nights", ScreenOrder.Counters + 2, title, count);
        words.Active = false;
        events.Started.Bind(_ =>
        {
            // Counted when the cutscene starts and not in Build, because houses and pigs can still
            // be lost during the night.
            count.Require<Label>().Phrase = Count(rules.GameManager);
            words.SetActive(true);
        });
        events.Stopped.Bind(_ => words.SetActive(false));
        return new("Last night")
        {
            Position = new(TownValues.Hall, Landscape.Ground, 0),
            Components = { new ContainerScope(), screen.Beside(controller, events), night },
            Children = { words },
        };
    }

    /// <summary>
    /// A house counts when it has been built to at least level 1 and isn't destroyed. A plot at
    /// level 0 or a ruin adds nothing.
    /// </summary>
    static Phrase Count(GameManager game) => Phrase.Of(
        "ten-nights.count",
        ("houses", game.structures.allBuildings.Count(static house => house is { level: > 0, state: not Building.State.Destroyed })),
        ("fallen", game.Pigs.FallenOfSet));

    static SceneObject BuildScene(LevelRules rules)
    {
        var eye = new SceneObject("Eye")
        {
            Active = false,
            Position = new(-Walls, Landscape.EyeHeight - Landscape.Ground, -Far),
            Components = { new VirtualCamera { Priority = NestViewValues.AboveAllDoors } },
        };
        // Heights in this scene are measured from the ground, where the object from Build stands.
        var height = Landscape.EyeHeight - Landscape.Ground;
        var stars = new SceneObject("Stars")
        {
            Components =
            {
                new ParticleSystem
                {
                    // The area is 84 wide, the whole stretch between the camera's two turning
                    // points, so stars are in view wherever it looks.
                    Picture = "effects/particles/star", Layer = SortingLayer.Ground, Order = -30, Rate = 26, Life = (1.4f, 2.6f), Size = (0.3f, 0.8f),
                    Speed = (8, 15), Direction = (70, 110), Area = new(2 * Walls, 1), Pull = new(0, -4), Spin = (-200, 200),
                    Lit = 0, Additive = 0.4f, StartColor = Look.Gold,
                },
            },
        };
        return new()
        {
            Components =
            {
                new PlayableDirector
                {
                    // The camera waits at -42 until 1.4 seconds, crosses to 42 by 8 seconds, then
                    // returns to the middle and moves from 38 to 27 away by 11 seconds. It rests
                    // there for the last three. The eye stays active to the end, and the moon and
                    // the stars share the time 0.8.
                    Timeline = new(Lasts)
                    {
                        new ActivationTrack(eye, 0, Lasts),
                        new SignalTrack(MoonTurns, () => TurnWhite(rules)),
                        new ActivationTrack(stars, MoonTurns, Lasts),
                        new PathTrack(eye.Transform)
                        {
                            { 0, new(-Walls, height, -Far) },
                            { AtLeftWall, new(-Walls, height, -Far) },
                            { AtRightWall, new(Walls, height, -Far) },
                            { AmongPigs, new(0, height, -Near) },
                        },
                    },
                },
                new Revellers
                {
                    figure = Dancer, keptFree = [ErrandsValues.ElderPlace, TroopValues.FirePlace, HeroAt, GiftsValues.ChestPlace],
                },
                new AudioSource { Clip = Sounds.PigCheer.RandomClip, Everywhere = true, PlayWhenEnabled = true, Group = SoundGroups.Sounds },
            },
            Children = { eye, stars },
        };
    }

    static void TurnWhite(LevelRules rules)
    {
        rules.BloodMoon.EndBloodMoon();
        // Starts from the weight that the red look has now, so there is no jump if it isn't at its
        // full value.
        var red = rules.RedLook.Weight;
        // The two weights add up to 1 at each step: red at 0.25 means usual at 0.75. The tween
        // belongs to the level's world and not to an object of the cutscene.
        rules.Day.World.Tweens.Run(
            rules.RedLook, red, 0, LevelRulesValues.BloodMoonRise / 2, weight => (rules.RedLook.Weight, rules.UsualLook.Weight) = (weight, 1 - weight));
    }

    /// <summary>
    /// The figure and its shadow are separate children, so the animation of the figure doesn't move
    /// the shadow.
    /// </summary>
    static SceneObject Dancer(string trade) => new(trade)
    {
        Children =
        {
            new SceneObject("Figure")
            {
                Components =
                {
                    new Rig { Figure = Trades.Of(trade).Figure, Layer = SortingLayer.Units, HasRim = true }, new Animator { Controller = s_dancer },
                },
            },
            new SceneObject("Shadow") { Components = { Pieces.Shadow() } },
        },
    };
}
