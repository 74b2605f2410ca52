/*
 * Puts together the village scene for the main menu as one tree of objects. Build lays the things
 * out along x with the Stage helpers and gives explicit draw orders, because these decide what
 * covers what. Where an archer keeps watch, the building is made without its front parts, and the
 * figure and then those parts are added on top. Lookout does this for one turret, and Fire adds a
 * burning clip to a plain object.
 */
using Fenholt.Engine;
using static Fenholt.Scenes.Landscape;
using static Fenholt.Scenes.Stage;

namespace Fenholt.Scenes;

/// <summary>Behind the main menu: the village by its fire, and what waits outside the wall.</summary>
public static class MenuPicture
{
    /// <summary>
    /// The town hall stands at x -8 and its turrets 4.44 to each side, at -12.44 and -3.56, so all
    /// three have to move together. The tower at 9.2 hides and redraws its parts in the same way.
    /// </summary>
    public static SceneObject Build() => new("MenuPicture")
    {
        Children =
        {
            Night(0, moon: 1.6f),
            Landscape.Build(0, 0),
            Thing("nature/tree-1", -16, order: -20), Thing("nature/pine-1", 6.4f, order: -20), Thing("nature/dead-tree-1", 16.2f, order: -20),
            Thing("props/barrels", -14.6f), Thing("props/lamp-post", -2.2f), Thing("props/crates", 11.4f),
            Thing("buildings/town-hall-1", -8, order: -10, without: ["turret-1", "turret-2"]),
            Lookout("turret-1", -12.44f, left: true), Lookout("turret-2", -3.56f, left: false),
            Thing("buildings/tower-1", 9.2f, order: -10, without: ["whole", "roof"]),
            Actor("figures/pig+figures/archer", PigClips.Idle, 9.2f, Ground + 4, 0.9f),
            Part("buildings/tower-1/whole", 9.2f, Ground, SortingLayer.Units, 1), Part("buildings/tower-1/roof", 9.2f, Ground, SortingLayer.Units, 1),
            Thing("buildings/barricade-2", 13.4f),
            Actor("figures/pig+figures/woodcutter", PigClips.Sit, -2.4f, Ground - 0.3f, bare: true),
            Actor("figures/pig+figures/drummer", PigClips.Idle, -4.6f, Ground - 0.4f),
            Fire(0.2f, Ground - 0.5f),
            Actor("figures/pig+figures/monk", PigClips.Sit, 2.6f, Ground - 0.3f, left: true, bare: true),
            Actor("figures/hero", PigClips.HoldTorch, 5.4f, Ground - 0.5f, 1.1f),
            Actor("figures/zombie", ZombieClips.Idle, 16, Ground - 0.2f, left: true),
            Actor("figures/zombie+figures/zombie-digger", ZombieClips.Idle, 17.6f, Ground - 0.5f, left: true),
            Lamp(-8, -1.5f, 9), Lamp(0.2f, -2.6f, 9), Lamp(6, -1.5f, 7),
        },
    };

    /// <summary>
    /// The turret has order 1 and so covers the archer, who seems to stand inside it. Its name must
    /// be one that Build hides in the town hall, or it would be drawn twice.
    /// </summary>
    static SceneObject[] Lookout(string turret, float x, bool left) =>
    [
        Actor("figures/pig+figures/archer", PigClips.Idle, x, Ground + 3.3f, 0.9f, left),
        Part($"buildings/town-hall-1/{turret}", x, Ground + 3.3f, SortingLayer.Units, 1),
    ];

    static SceneObject Fire(float x, float y)
    {
        // Thing makes a Rig without an Animator, so the clip needs one of its own.
        var fire = Thing("props/bonfire", x, y, order: 1);
        fire.Add(new Animator { Controller = new AnimatorController { States = { new AnimatorState("Burn", FireClips.Burn) } } });
        return fire;
    }
}
