using Fenholt.Meta;
using Fenholt.UI;
using Fenholt.UI.AspectMatchSystem;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Between the days: the land as a map, with a place for each day of the set.</summary>
public static class MetaScene
{
    static readonly Color s_sea = Color.Hex("#3a7d95");

    public static SceneDefinition Scene { get; } = new("MetaScene", static scene =>
    {
        foreach (var root in Build()) scene.Add(root);
    });

    public static IEnumerable<SceneObject> Build()
    {
        var (map, hover) = (new MapManager(), new MapView());
        var (moon, moonPlate) = Moon();
        var levels = new LevelManager { moon = moon };
        var places = MapPlaces.Days.Select((_, day) => MapPlace.Build(day, map, hover)).ToArray();
        var hero = Hero();

        var start = Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 26), Size = new(400, 112) }, "", () => levels.OpenStartModal(isNight: false));
        start.Add(new SelectOnStart());
        var night = RoundButton(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(280, 30), Size = new(104, 104) }, "moon", () => levels.OpenStartModal(isNight: true));
        var question = Question(levels);
        levels.startSetWindow = question.Require<StartSetWindow>();
        return
        [
            new SceneObject("Camera") { Components = { new Camera { Background = s_sea } } },
            new SceneObject("Map")
            {
                Components = { new Canvas(), new CanvasAspectMatchChanger() },
                Children = { Island(), places, hero },
            },
            new SceneObject("Map controls") { Components = { map, hover, levels } },
            Screen("Days", ScreenOrder.Level, moonPlate, start, night),
            question,
            new SceneObject("Journey")
            {
                Components =
                {
                    new Journey
                    {
                        levels = levels, hero = hero.Require<UIRect>(), startLabel = start.GetBelow<Label>()!,
                        places = [.. places.Select(static place => place.Require<MapPlace>())],
                    },
                },
            },
        ];
    }

    static SceneObject Island() => Picture(new UIRect { Size = new(1920, 940) }, "map/island");

    static SceneObject Hero() => new("Hero")
    {
        Components = { new UIRect { AnchoredPosition = new(-84, -4), Size = Vector2.Zero } },
        Children =
        {
            new SceneObject("Figure")
            {
                Scale = new(36, 36, 1),
                Components =
                {
                    new Rig { Figure = "figures/hero" },
                    new Animator { Controller = new() { States = { new AnimatorState("Wait", PigClips.HoldTorch) } } },
                },
            },
        },
    };

    static (MetaRedMoon Moon, SceneObject Plate) Moon()
    {
        var next = Picture(new UIRect { Fills = true }, "map/moon/day-0");
        next.Require<Image>().Color = Color.White.WithAlpha(0);
        var small = new Image[MapPlaces.Days.Length];
        var row = new SceneObject[small.Length];
        for (var day = 0; day < small.Length; day++)
        {
            var glow = Picture(new UIRect { Size = new(60, 60) }, "effects/glow");
            glow.Active = false;
            small[day] = glow.Require<Image>();
            row[day] = Picture(new UIRect { AnchoredPosition = new((day - 4.5f) * 30, 0), Size = new(22, 22) }, "map/moon/small");
            row[day].Children.Add(glow);
        }
        var moon = new MetaRedMoon { nextMoonState = next.Require<Image>(), smallMoonByDay = small, moonStatesByDay = [.. Enumerable.Range(0, 11).Select(static day => $"map/moon/day-{day}")] };
        var large = Picture(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, 4), Size = new(130, 130) }, "map/moon/day-0");
        large.Add(moon);
        large.Children.Add(next);
        return (moon, Area(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -8), Size = new(340, 190) },
            Plate(new UIRect { Anchor = Anchors.Bottom, Size = new(350, 56) }, row), large));
    }

    static SceneObject Question(LevelManager levels)
    {
        var text = Text(new UIRect { AnchoredPosition = new(0, 30), Size = new(640, 150) }, "", Look.Large, TextAlign.Center);
        var window = new StartSetWindow { areYouSureQuestionText = text.Require<Label>() };
        var screen = Screen("Start", ScreenOrder.Menu, Backdrop(), Window(new UIRect { Size = new(820, 460) }, "A new day",
            text,
            Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-160, 70), Size = new(280, 96) }, "Start", levels.LoadChoosedLevel),
            Button(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(160, 70), Size = new(280, 96) }, "Not yet", () => window.Close(), leaves: true)));
        screen.Add(window);
        screen.Active = false;
        return screen;
    }
}
