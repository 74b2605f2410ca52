/*
 * Builds the hole, the crypt and the spider den and collects in Roots what the level needs for
 * them, including the ending, a warning at dusk and the black screen for fades. The constructor
 * does this in a fixed order: the ending needs the hole, and the crypt needs the ending's Enabler.
 * RoomsInView receives the rooms with their contents, together with the objects in the open air.
 */
using static Fenholt.Scenes.DepthsValues;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>The underground places and their entrances.</summary>
public sealed class Depths
{
    /// <summary>
    /// A chamber added here gets its root, entrance and room into Roots without further changes,
    /// but its area has to be added to Grounds by hand.
    /// </summary>
    readonly Chamber[] _chambers;

    /// <param name="openAir">Objects that are hidden and silent while the hero is underground.</param>
    public Depths(Player hero, Hunt hunt, LevelRules rules, CutsceneScreen screen, params SceneObject[] openAir)
    {
        var hole = HoleTemplate.Build(hero);
        var end = new Ending(hole);
        // The red night and the crypt share this Enabler, so both lead to the same ending.
        rules.RedNight.demoEnd = end.Enabler;
        var crypt = VampireCryptTemplate.Build(hero, hunt, end.Enabler, screen);
        _chambers = [hole, crypt, SpiderDenTemplate.Build(hero)];
        Roots =
        [
            end.Root,
            .. _chambers.SelectMany(static chamber => (SceneObject[])[chamber.Root, chamber.Entrance]),
            new("Rooms")
            {
                Components = { new RoomsInView { rooms = [.. _chambers.Select(static chamber => (chamber.Room, chamber.Contents))], openAir = openAir } },
            },
            new("Dusk above") { Components = { new TimedAction { OnDusk = { () => WarnOfNight(hero) } } } },
            BlackScreen(), .. CryptDoorstep.Build(crypt),
        ];
    }

    public IReadOnlyList<SceneObject> Roots { get; }

    /// <summary>Areas without bushes.</summary>
    public static (float From, float To)[] Grounds => [(Hole - 4, Hole + 4), (VampireCrypt - 7, VampireCrypt + 8), (SpiderDen - 6, SpiderDen + 6)];

    /// <summary>Warns a hero who is underground and cannot see the sky.</summary>
    static void WarnOfNight(Player hero)
    {
        if (hero.InDungeon) Aside.Say(hero, Phrase.Of("hero.dusk-above"));
    }

    /// <summary>Drawn below the counters, so they stay visible.</summary>
    static SceneObject BlackScreen()
    {
        // Starts transparent and ignores the pointer, because it fills the screen and would
        // otherwise catch clicks.
        var panel = new SceneObject("Black")
        {
            Components = { new UIRect { Fills = true }, new Image { Color = Color.Black.WithAlpha(0), TakesPointer = false } },
        };
        var screen = Screen("Fade", ScreenOrder.Level - 1, panel);
        screen.Add(new FadeScreen { blackPanel = panel.Require<Image>() });
        return screen;
    }
}
