/*
 * Puts together the scene between the days: either the island with the view of a left evening, or
 * the full map with its tabs, windows and tutorial. Build creates the managers first and hands
 * them to the buttons, places and clouds, then closes the circular links, such as the one between
 * the levels and their start window. A press on a button goes to LevelManager, which opens the
 * question or starts the day, while Journey gets the hero, the moons and the places to show
 * progress. The order of the returned objects matters, because some components read what earlier
 * ones have set.
 */
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The scene between the days: a map with a place for each day of the set.</summary>
public static class MetaScene
{
    static readonly Color s_sea = Color.Hex("#3a7d95");

    /// <summary>
    /// Positions are relative to the centre of the sea. The x value also sets the pace of a wave,
    /// so moving one sideways can change its rhythm.
    /// </summary>
    static readonly Vector2[] s_waves =
    [
        new(-700, 390), new(-780, -440), new(-240, -500), new(620, -470), new(330, 470), new(900, 440),
        new(-1180, 120), new(1180, -60), new(-420, 620), new(480, -660), new(-700, -660), new(760, 640),
    ];

    /// <summary>Each cloud moves from one end of its path to the other.</summary>
    static readonly (int Picture, float Y, float From, float To, float Speed, float Size)[] s_clouds =
    [
        (1, 392, -1100, 700, 12, 1.1f),
        (2, 300, 1150, 380, 9, 0.9f),
        (3, -420, -500, -1150, 8, 1),
        (1, -400, 420, 1200, 14, 0.9f),
    ];

    public static SceneDefinition Scene { get; } = new(SceneNames.Meta, static scene =>
    {
        // When a left evening is due, the map with its managers is not built at all. The land
        // comes from the same method in both cases.
        foreach (var root in LeftEvening.IsDue(scene.World) ? [.. Land(), .. LeftEvening.Build()] : Build()) scene.Add(root);
    });

    public static IEnumerable<SceneObject> Build()
    {
        // The places and the clouds need the map while they are built, so it comes before them and
        // gets its levels and clouds later.
        var (map, hover) = (new MapManager(), new MapView());
        var (moon, moons, moonPlate) = Moon();
        var levels = new LevelManager { moon = moon, reviewCreator = new() { _reviewProcessingTemplate = Templates.Review } };
        map.levels = levels;
        var places = MapPlaces.Days.Select((_, day) => MapPlace.Build(day, map, hover)).ToArray();
        var hero = Hero();

        // The text is empty here, because the label goes to the journey as startLabel.
        var start = Button(new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-30, 26), Size = new(400, 112) }, "", levels.StartDay);
        start.Add(new SelectOnStart { rest = UseKey.Rest });
        // Unlike the start button, this one opens the question first, with isNight set.
        var night = RoundButton(
            new UIRect { Anchor = Anchors.BottomRight, AnchoredPosition = new(-440, 44), Size = new(100, 100) },
            "moon",
            () => levels.OpenStartModal(isNight: true),
            name: Phrase.Of("name.night"));
        var settings = RoundButton(Corner(0), "settings", leaves: true, name: Phrase.Of("settings.title"));
        settings.Add(new SettingsButton());
        var question = Question(levels);
        // The question's buttons call the levels, and the levels need the window of the question.
        // The window is therefore linked after both exist.
        levels.startSetWindow = question.Require<StartSetWindow>();
        var journey = new Journey
        {
            levels = levels, hero = hero.Require<UIRect>(), moons = moons, startLabel = start.GetBelow<Label>()!,
            places = [.. places.Select(static place => place.Require<MapPlace>())],
        };
        // The first action serves the rows of the overview, the second runs after the player has
        // confirmed a new beginning. There the levels are initialised before the journey, which
        // holds them, is shown.
        var overview = SetOverview.Build(() => levels.OpenStartModal(isNight: false), () =>
        {
            levels.Init();
            journey.Show();
        });
        // The overview's screen is already inactive, so without includeInactive the search would
        // skip its scroll and leave null here.
        var sets = new SetsListView { scroll = overview.GetBelow<ScrollModal>(includeInactive: true)! };
        // The list opens through its pointer handler. The button has no pointer event to pass on,
        // so it gives the default one.
        var days = RoundButton(Corner(1), "map", () => sets.OnPointerClick(default), name: Phrase.Of("name.days"));
        var (chest, rewards) = DailyRewardsCorner.Build(Corner(2));
        var menu = RoundButton(Corner(3), "exit", levels.ReturnToMenu, leaves: true, name: Phrase.Of("name.menu"));
        // These three objects become children of the map's view, so they hide together when
        // another tab is chosen. Building the clouds here also fills map.clouds.
        var tabs = Tabs(
            new SceneObject("Map") { Components = { new Canvas(), new CanvasAspectMatchChanger() }, Children = { places, hero, Clouds(map) } },
            Screen("Days", ScreenOrder.Level, moonPlate, HeldNights.Build(), start, night, chest, days, settings, menu),
            overview);
        return
        [
            .. Land(),
            // This object sets the colours of the places. It comes before the tabs, because other components remember these colours when they start.
            new SceneObject("Map control") { Components = { map, hover, levels.reviewCreator, levels, journey, sets } },
            .. tabs, rewards, question, MetaLessons.Build(tabs, moonPlate, start, night), CheatsPanel.Build(new LessonTools()),
        ];
    }

    /// <summary>The island, which is also visible behind the other tabs.</summary>
    static SceneObject[] Land() =>
    [
        new("Camera") { Components = { new Camera { Background = s_sea } } },
        new("Sea")
        {
            Components = { new Canvas { Order = -1 }, new CanvasAspectMatchChanger() },
            Children = { Sea(), Ship(), Picture(new UIRect { Size = new(1920, 940) }, "map/island") },
        },
    ];

    /// <summary>
    /// The caller uses the result twice, for the scene and for the search in the lessons, so it
    /// must be an array with the same objects both times. The map must stay last, because the last
    /// tab is the one that starts visible, and the lessons expect the army just before it.
    /// </summary>
    static SceneObject[] Tabs(params SceneObject[] map) =>
    [
        .. MetaTabs.Build(
            new MetaTab("helmet", Phrase.Of("name.hero"), HeroView.Build()),
            InventoryTab.Build(),
            new MetaTab("cart", Phrase.Of("name.market"), ShopTab.Build()),
            new MetaTab("banner", Phrase.Of("name.army"), ArmyTab.Build()),
            new MetaTab("map", Phrase.Of("name.map"), new SceneObject("Map view") { Children = { map } })),
    ];

    /// <summary>Places for the buttons above the map, starting at the right.</summary>
    static UIRect Corner(int place) => new() { Anchor = Anchors.TopRight, AnchoredPosition = new(-28 - place * 116, -24), Size = new(96, 96) };

    static SceneObject Sea()
    {
        var sea = Area(new UIRect { Fills = true });
        // The remainder keeps the sign of x, so the waves get different durations and do not move
        // in step: -700 gives 6 - 1 = 5 seconds, 330 gives 6 and 620 gives 6 + 2 = 8.
        foreach (var place in s_waves)
            sea.Children.Add(Rocking(Picture(new UIRect { AnchoredPosition = place, Size = new(360, 160) }, "map/waves"), new(18, 5, 0), 6 + place.X % 3));
        return sea;
    }

    static SceneObject Ship() => Rocking(Picture(new UIRect { AnchoredPosition = new(-836, -396), Size = new(126, 117) }, "map/ship"), new(40, 8, 0), 14);

    static SceneObject Rocking(SceneObject picture, Vector3 way, float seconds)
    {
        picture.Add(Endless.Sway(way, seconds));
        return picture;
    }

    static SceneObject Clouds(MapManager map)
    {
        var sky = Area(new UIRect { Fills = true });
        // A cloud starts in the middle of its path, the first one at (-1100 + 700) / 2 = -200.
        // From may be larger than To, as in the second path, which leads to the left. The map gets
        // the same UIRect as the picture, so a change to it moves the cloud.
        foreach (var (picture, y, from, to, speed, size) in s_clouds)
        {
            var place = new UIRect { AnchoredPosition = new((from + to) / 2, y), Size = new Vector2(480, 140) * size };
            var cloud = Picture(place, $"backdrop/cloud-{picture}");
            cloud.Require<Image>().Color = Color.White.WithAlpha(0.75f);
            sky.Children.Add(cloud);
            map.clouds.Add(new(place, from, to, speed));
        }
        return sky;
    }

    /// <summary>
    /// The rectangle has no size, so its position alone says where the figure stands. The journey
    /// receives this rectangle.
    /// </summary>
    static SceneObject Hero() => new("Hero") { Components = { new UIRect { Size = Vector2.Zero } }, Children = { HeroFigure.Build(36) } };

    /// <summary>The moon gets larger and redder from day to day. Below it is a small moon for each day.</summary>
    static (MetaRedMoon Moon, Image[] Days, SceneObject Plate) Moon()
    {
        // This picture lies over the large moon and begins fully transparent, so the moon below it
        // is what shows at first.
        var next = Picture(new UIRect { Fills = true }, "map/moon/day-0");
        next.Require<Image>().Color = Color.White.WithAlpha(0);
        var small = new Image[MapPlaces.Days.Length];
        var row = new SceneObject[small.Length];
        for (var day = 0; day < small.Length; day++)
        {
            var glow = Picture(new UIRect { Size = new(90, 90) }, "effects/glow");
            glow.Active = false;
            // MetaRedMoon gets the glows here, not the small moons themselves. The small moons are
            // what the method returns as Days.
            small[day] = glow.Require<Image>();
            // Subtracting 4.5 centres a row of ten: day 0 is at -144 and day 9 at 144. Another
            // number of days needs another middle.
            row[day] = Picture(new UIRect { AnchoredPosition = new((day - 4.5f) * 32, 1), Size = new(34, 34) }, "map/moon/small");
            row[day].Children.Add(glow);
        }
        // There are eleven pictures, from day-0 to day-10, one more than the ten small moons for
        // which the row is centred.
        var moon = new MetaRedMoon
        {
            nextMoonState = next.Require<Image>(),
            smallMoonByDay = small,
            moonStatesByDay = [.. Enumerable.Range(0, 11).Select(static day => $"map/moon/day-{day}")],
        };
        var large = Picture(new UIRect { Anchor = Anchors.Top, Size = new(170, 170) }, "map/moon/day-0");
        large.Add(moon);
        large.Children.Add(next);
        var place = new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, 6), Size = new(380, 194) };
        return (moon, [.. row.Select(static day => day.Require<Image>())], Area(place,
            Plate(new UIRect { Anchor = Anchors.Bottom, Size = new(380, 60) }, row), large));
    }

    /// <summary>
    /// Title and text are empty, and their labels go to StartSetWindow, so one window can ask
    /// different questions. The title is a ribbon of its own, which is why the window itself gets
    /// an empty phrase.
    /// </summary>
    static SceneObject Question(LevelManager levels)
    {
        var text = Text(new UIRect { AnchoredPosition = new(0, 30), Size = new(640, 150) }, "", Look.Large, TextAlign.Center);
        var title = Ribbon(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, 44), Size = new(620, 100) }, "");
        var window = new StartSetWindow { areYouSureQuestionText = text.Require<Label>(), title = title.GetBelow<Label>()! };
        var screen = Screen("Start", ScreenOrder.Menu, Backdrop(), Window(new UIRect { Size = new(820, 460) }, Phrase.Empty,
            title, text,
            Button(
                new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(-160, 70), Size = new(280, 96) },
                Phrase.Of("days.start.yes"),
                levels.LoadChoosedLevel),
            Button(
                new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(160, 70), Size = new(280, 96) },
                Phrase.Of("days.start.no"),
                levels.CloseStartModal,
                leaves: true)));
        // The component sits on the screen's root, where Build looks for it with Require. The
        // screen stays hidden until it is opened.
        screen.Add(window);
        screen.Active = false;
        return screen;
    }
}
