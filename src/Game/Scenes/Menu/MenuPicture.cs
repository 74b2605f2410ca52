/*
 * Builds the menu's background as one object with groups for the land, the village, the company at
 * the fire, the enemies and the air. Most of the helpers take a thing or figure from Stage or
 * Landscape, then add motion, light or sound to it. Nothing here reacts to the player: the
 * movement comes from looping animators, drifts, sways and particles that run by themselves.
 * Positions are measured along the ground, with the fire at 0 and the wall to the right.
 */
using static Fenholt.Scenes.Landscape;
using static Fenholt.Scenes.Stage;

namespace Fenholt.Scenes;

/// <summary>The picture behind the main menu: a village around a fire, and enemies outside the wall.</summary>
public static class MenuPicture
{
    /// <summary>
    /// The hall takes its lookouts, smoke and one lamp along when it is moved, and the tower its
    /// archer, front parts and lamp. The pigs beside the fire have fixed numbers, so they stay
    /// where they are if Fire changes.
    /// </summary>
    const float Fire = 0, Hall = -8.6f, Tower = 9, Wall = 12.9f;

    /// <summary>
    /// One controller for burning and one for wind are shared. Each tree still gets an animator of
    /// its own.
    /// </summary>
    static readonly AnimatorController s_burning = Always(FireClips.Burn), s_wind = Always(TreeClips.Wind);

    /// <summary>The camera sways a little to show the depth of the land.</summary>
    public static SceneObject Build() => new("MenuPicture")
    {
        Children =
        {
            Swaying(Night(0, moon: 0, height: 6.3f, size: 3.1f)),
            Landscape.Build(-8, 8), Behind(), Village(), Company(), Enemies(), Air(),
        },
    };

    /// <summary>
    /// Order -20 puts the trees behind the hall and the tower, which have -10. The graves and the
    /// skull pole start at 15.4, beyond the wall.
    /// </summary>
    static SceneObject Behind() => Group("Behind",
        Tree("nature/tree-3", -24), Tree("nature/tree-1", -16.6f), Thing("nature/pine-1", -20.4f, order: -20), Thing("nature/pine-2", 5.2f, order: -20),
        Thing("nature/dead-tree-1", 17.4f, order: -20), Thing("nature/dead-tree-2", 23.6f, order: -20),
        Thing("props/grave", 19.4f), Thing("props/grave", 22), Thing("props/skull-pole", 15.4f));

    /// <summary>
    /// The turrets, and the tower's front and roof, are left out of their buildings and drawn again
    /// as parts with order 1. This lets the archers stand between the back and the front of a
    /// building. The group is one collection expression because Lookout returns two objects, which
    /// are spread into it.
    /// </summary>
    static SceneObject Village() => Group("Village", [
        Thing("buildings/town-hall-1", Hall, order: -10, without: ["turret-1", "turret-2"]),
        .. Lookout("turret-1", Hall - 4.44f, left: true), .. Lookout("turret-2", Hall + 4.44f, left: false), Smoke(Hall + 1.76f, Ground + 8.8f),
        Thing("props/barrels", -15.2f), Thing("props/lamp-post", -2.6f), Thing("props/crates", 11),
        Thing("buildings/tower-1", Tower, order: -10, without: ["whole", "roof"]),
        Bored(Actor("figures/pig+figures/archer", PigClips.Idle, Tower, Ground + 4, 0.9f), 1),
        Part("buildings/tower-1/whole", Tower, Ground, SortingLayer.Units, 1), Part("buildings/tower-1/roof", Tower, Ground, SortingLayer.Units, 1),
        Thing("buildings/barricade-2", Wall), Lamp(Hall, -1.5f, 9), Lamp(-2.1f, Ground + 2.4f, 5), Lamp(Tower, Ground + 4.6f, 4)]);

    /// <summary>The pigs and the hero around the fire.</summary>
    static SceneObject Company() => Group("Company",
        Bored(Actor("figures/pig+figures/drummer", PigClips.Idle, -5, Ground - 0.4f), 0),
        Actor("figures/pig+figures/woodcutter", PigClips.Sit, -2.6f, Ground - 0.3f, bare: true),
        Bonfire(Fire, Ground - 0.5f),
        Actor("figures/pig+figures/monk", PigClips.Sit, 2.6f, Ground - 0.3f, left: true, bare: true),
        Hero(5.4f));

    /// <summary>
    /// They stand from 15.3 on, beyond the wall at 12.9, and face left towards the village.
    /// </summary>
    static SceneObject Enemies() => Group("Enemies",
        Actor("figures/zombie", ZombieClips.Idle, 15.3f, Ground - 0.2f, left: true),
        Actor("figures/zombie+figures/zombie-digger", ZombieClips.Idle, 17, Ground - 0.5f, left: true),
        Actor("figures/zombie+figures/zombie-helmet", ZombieClips.Idle, 20.6f, Ground - 0.3f, left: true));

    /// <summary>
    /// The near fog moves 20 / 60 = 0.33 units a second and the far fog 20 / 90 = 0.22. The nearer
    /// one passes faster, which adds depth, and is more transparent, so that the village stays
    /// visible.
    /// </summary>
    static SceneObject Air() => Group("Air",
        Fog("Far fog", Ground + 2, SortingLayer.Default, order: -60, Color.Hex("#7f9fd6").WithAlpha(0.85f), seconds: 90),
        Fog("Near fog", Ground - 1, SortingLayer.Near, order: 10, Color.Hex("#86a5d8").WithAlpha(0.4f), seconds: 60),
        Bat(-19, 20, 6.2f, 0.5f, seconds: 26), Bat(19, -21, 3.4f, 0.62f, seconds: 34));

    /// <summary>
    /// Returns the archer and the turret in front of him at the same place. The turret's name must
    /// be one that the hall leaves out, or it is drawn twice. The side also picks the mood, 2 or 3,
    /// so that the two archers do not move in step.
    /// </summary>
    static SceneObject[] Lookout(string turret, float x, bool left) =>
    [
        Bored(Actor("figures/pig+figures/archer", PigClips.Idle, x, Ground + 3.3f, 0.9f, left), left ? 2 : 3),
        Part($"buildings/town-hall-1/{turret}", x, Ground + 3.3f, SortingLayer.Units, 1),
    ];

    static SceneObject Hero(float x)
    {
        var hero = Actor("figures/hero", PigClips.Idle, x, Ground - 0.5f, 1.1f);
        // Replaces the plain idle animation, so that the hero can carry the torch.
        hero.Require<Animator>().Controller = TorchBearer;
        hero.Require<Rig>().Order = 2;
        // The watch reaches from his starting place at 5.4 to 12.9 - 2.2 = 10.7, which keeps him
        // inside the wall.
        hero.Add(new NightWatch { left = x, right = Wall - 2.2f });
        // The light is linked to a part of the figure, so it follows the torch as he moves.
        hero.Children.Add(new SceneObject("Torch") { Components = { new PartLink { Part = "glow-torch" }, new PointLight { OuterRadius = 7 } } });
        return hero;
    }

    /// <summary>Lets a waiting pig look around, scratch and stretch.</summary>
    static SceneObject Bored(SceneObject pig, int mood)
    {
        Clip[] habits = [PigClips.LookAround, PigClips.Scratch, PigClips.Stretch];
        var states = new AnimatorLayer("Base");
        // The states form a ring: Wait0, Habit0, Wait1, Habit1, Wait2, Habit2 and back to Wait0.
        // The mood shifts both the habits and the waits. Mood 1 waits 1.9 seconds and scratches,
        // waits 2.6 and stretches, waits 3.3 and looks around.
        for (var i = 0; i < habits.Length; i++)
        {
            // Waits take the remainder by 4 and habits by 3. So moods 0 and 3 both begin by
            // looking around, but after 1.2 and 3.3 seconds.
            states.Add(new AnimatorState($"Wait{i}", PigClips.Idle).To($"Habit{i}", after: 1.2f + 0.7f * ((mood + i) % 4)));
            states.Add(new AnimatorState($"Habit{i}", habits[(mood + i) % habits.Length]).Then($"Wait{(i + 1) % habits.Length}"));
        }
        pig.Require<Animator>().Controller = new() { States = states };
        return pig;
    }

    static SceneObject Swaying(SceneObject view)
    {
        view.Add(Endless.Sway(new(1.2f, 0, 0), 36));
        return view;
    }

    static SceneObject Bonfire(float x, float y)
    {
        var fire = Thing("props/bonfire", x, y, order: 1);
        fire.Add(new Animator { Controller = s_burning });
        fire.Add(new AudioSource { Clip = Sounds.Fire, Loop = true, PlayWhenEnabled = true, Everywhere = true, Volume = 0.6f, Group = SoundGroups.Sounds });
        // As children of the fire, the light and the sparks are placed relative to it and move
        // with it. The light's curve starts and ends at 0.05, so that it can repeat without a
        // jump.
        fire.Children.Add([
            new SceneObject("Light")
            {
                Position = new(0, 1.6f, 0),
                Components =
                {
                    new PointLight { OuterRadius = 9.5f },
                    new LightShakeAnimation { lightShaking = new() { (0, 0.05), (0.3, 0.2), (0.5, 0.1), (0.8, 0.24), (1.1, 0.08), (1.5, 0.18), (1.8, 0.05) } },
                },
            },
            new SceneObject("Sparks")
            {
                Position = new(0, 1.2f, 0),
                Components =
                {
                    new ParticleSystem
                    {
                        Picture = "effects/particles/spark", Layer = SortingLayer.Units, Order = 3, Rate = 9, Life = (1.2f, 3), Size = (0.05f, 0.14f),
                        Speed = (1, 2.4f), Direction = (70, 110), Pull = new(0.25f, 0.3f), Area = new(1, 0.6f), Lit = 0, StartColor = Color.Hex("#ffb45a"),
                    },
                },
            },
        ]);
        return fire;
    }

    static SceneObject Smoke(float x, float y) => new("Smoke")
    {
        Position = new(x, y, 0),
        Components =
        {
            new ParticleSystem
            {
                // Order -11 is just behind the hall's -10, so the smoke rises from behind the
                // roof. The colours let a puff appear during the first 15% of its life and then
                // fade to nothing, so it neither pops up nor vanishes suddenly.
                Picture = "effects/glow/glow", Layer = SortingLayer.Default, Order = -11, Rate = 3, Life = (5, 8), Size = (1.2f, 1.9f),
                Speed = (0.6f, 1), Direction = (70, 95), Pull = new(0.09f, 0), Growth = Curve.Line(0.5f, 2.4f),
                StartColor = Color.Hex("#b4c0e4").WithAlpha(0.4f),
                Colors = new() { (0, Color.White.WithAlpha(0)), (0.15, Color.White), (1, Color.White.WithAlpha(0)) },
            },
        },
    };

    static SceneObject Fog(string name, float y, SortingLayer layer, int order, Color color, float seconds) => new(name)
    {
        Position = new(0, y, 0),
        Components =
        {
            new SpriteRenderer { Picture = "effects/fog", Layer = layer, Order = order, Repeats = true, Color = color },
            Endless.Drift(new(20, 0, 0), seconds),
        },
    };

    static SceneObject Bat(float from, float to, float y, float size, float seconds)
    {
        // The figure faces the way it flies: from 19 to -21 it looks left.
        var bat = Actor("figures/bat", BatClips.Fly, from, y, size, left: to < from);
        bat.Get<Rig>()!.Layer = SortingLayer.Far;
        bat.Get<Rig>()!.Order = 10;
        bat.Transform.Children[0].Object.Active = false;
        // The drift is a distance and not a target, hence the difference. The first bat covers 39
        // units in 26 seconds, the second 40 in 34.
        bat.Add(Endless.Drift(new(to - from, 0, 0), seconds));
        return bat;
    }

    static SceneObject Tree(string picture, float x)
    {
        var tree = Thing(picture, x, order: -20);
        tree.Add(new Animator { Controller = s_wind });
        return tree;
    }

    static SceneObject Group(string name, params SceneObject[] things) => new(name) { Children = { things } };

    /// <summary>
    /// The single state has no transition, so the animator stays in it.
    /// </summary>
    static AnimatorController Always(Clip clip) => new() { States = { new AnimatorState(clip.Name, clip) } };
}
