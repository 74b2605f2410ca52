/*
 * Builds the campfire: a fire with light, sound and particles, seats, logs, and a mind with an
 * idle and an active state. Build creates these parts first, then gives the same instances to
 * Bonfire and to the tree, so that Bonfire controls what is really in the scene. The two states
 * refer to each other, and the active one also uses the range around the fire.
 */
namespace Fenholt.Scenes;

/// <summary>The campfire where pigs without orders sit.</summary>
public static class BonfireTemplate
{
    const float Reach = 9;

    /// <summary>In the order in which they are taken. On the right, the gap between the seats leaves room for the elder.</summary>
    static readonly float[] s_seats = [-2.2f, 1.7f, -4.4f, 4.4f];

    /// <summary>
    /// The trigger "Active" leads from Out to Burn and "Idle" leads back. Code that fires them must
    /// use exactly these names.
    /// </summary>
    static readonly AnimatorController s_burning = new()
    {
        Triggers = ["Active", "Idle"],
        States = { new AnimatorState("Out", FireClips.Out).To("Burn", "Active"), new AnimatorState("Burn", FireClips.Burn).To("Out", "Idle") },
    };

    public static SceneObject Build()
    {
        // The light is off and the particles do not play at once, so the fire looks dead until it
        // is lit.
        var light = new PointLight { OuterRadius = 9, Enabled = false };
        var crackle = new AudioSource { Clip = Sounds.Fire, Loop = true, Volume = 0.5f, MaxDistance = 16, Group = SoundGroups.Sounds };
        var (sparks, smoke, flames) = (Sparks(), Smoke(), new Animator { Controller = s_burning });
        var fire = new SceneObject("Fire")
        {
            Components = { crackle },
            Children =
            {
                new SceneObject("Light")
                {
                    Position = new(0, 1.4f, 0),
                    Components = { light, new LightShakeAnimation { lightShaking = BuildingTemplates.Flicker } },
                },
                new SceneObject("Sparks") { Position = new(0, 1, 0), Components = { sparks } },
                new SceneObject("Smoke") { Position = new(0, 2.2f, 0), Components = { smoke } },
            },
        };
        // Keeps the order of s_seats, so the first spot is the one at -2.2.
        var seats = Array.ConvertAll(s_seats, static x => new SceneObject("Seat") { Position = new(x, 0, 0) });
        var bonfire = new Bonfire
        {
            bonfireSpots = Array.ConvertAll(seats, static seat => seat.Transform),
            bonfireLight = light,
            fire = fire,
            crackle = crackle,
            particles = [sparks, smoke],
            animator = flames,
            _recruitCountToAdd = GameMapDataAccessor.BedsAtFire,
        };
        var near = new SpotRange();
        // The states need each other, so idle is created first and gets its link to the active
        // state afterwards.
        var idle = new BonfireIdle { stateID = "idle" };
        var burning = new BonfireActive { stateID = "active", bonfire = bonfire, idleState = idle, spot = near, healValue = 5, startHealTime = 2 };
        idle.activeState = burning;
        var mind = Pieces.Mind(idle, burning);
        // The states are components as well and must be added along with the mind. The Warmth
        // range needs the same SpotRange that the active state reads.
        return new SceneObject("Bonfire")
        {
            Components =
            {
                bonfire, mind, mind.allPossibleStates,
                new Rig { Figure = "props/bonfire", Layer = SortingLayer.Ground, Order = 5, HasRim = true }, flames,
            },
            Children = { fire, seats, Log(-2.9f), Log(2.9f), Pieces.Range("Warmth", near, Reach, height: 4) },
        };
    }

    static SceneObject Log(float x) => new("Log")
    {
        Position = new(x, 0.12f, 0),
        Components = { new SpriteRenderer { Picture = "props/seat", Layer = SortingLayer.Ground, Order = 4, HasRim = true } },
    };

    /// <summary>
    /// Order 6 puts sparks before the bonfire's drawing at 5. The logs at 4 and the smoke at 3 lie
    /// behind it.
    /// </summary>
    static ParticleSystem Sparks() => new()
    {
        Picture = "effects/particles/spark", Layer = SortingLayer.Ground, Order = 6, PlaysAtOnce = false, Rate = 7, Life = (1, 2.4f), Size = (0.05f, 0.13f),
        Speed = (1, 2.2f), Direction = (70, 110), Area = new(0.9f, 0.5f), Lit = 0, StartColor = Color.Hex("#ffb45a"),
    };

    /// <summary>
    /// Smoke fades in and out without a visible edge. A puff that lives 3 seconds is densest after
    /// 0.6 and has then not yet reached its full size.
    /// </summary>
    static ParticleSystem Smoke() => new()
    {
        Picture = "effects/particles/smoke", Layer = SortingLayer.Ground, Order = 3, PlaysAtOnce = false, Rate = 1.2f, Life = (2.5f, 4), Size = (0.5f, 0.9f),
        Speed = (0.8f, 1.2f), Direction = (75, 100), Angle = (0, 360), Spin = (-20, 20), Growth = Curve.Line(0.5f, 1.9f),
        Colors = new() { (0, Color.White.WithAlpha(0)), (0.2, Color.White.WithAlpha(0.3f)), (1, Color.White.WithAlpha(0)) },
    };
}
