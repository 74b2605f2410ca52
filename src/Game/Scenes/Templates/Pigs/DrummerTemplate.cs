/*
 * Builds the drummer, whose mind has only two states, idle and drum, which refer to each other and
 * watch the same range. While the Drum flag is set, the animator plays the drum clip, and its drum
 * event calls both the drummer's own hit and the healing of the drum state, so the healing keeps
 * time with the strokes. Sound, wave and notes hang together on one child object.
 */
namespace Fenholt.Scenes;

/// <summary>Drums while the hero is near, which heals him.</summary>
public static class DrummerTemplate
{
    /// <summary>
    /// The sound source, the wave and the notes are all placed under this point, so changing it
    /// moves them together.
    /// </summary>
    static readonly Vector3 s_drum = new(0.8f, 1.2f, 0);

    public static SceneObject Build()
    {
        var rig = UnitParts.Body("figures/drummer", []);
        var anim = new DrummerAnimationController();
        var (wave, notes) = (Wave(), Notes());
        var beat = new AudioSource { Group = SoundGroups.Sounds, MaxDistance = 18, Volume = 0.4f };
        var drummer = new DrummerObject
        {
            Movement = UnitParts.Legs(), animController = anim, Health = 80, blockRecruitCountChange = true,
            drumHitSound = beat, drumHits = Sounds.Drum, drumSoundWave = wave, drumHitVFX = notes,
        };
        // An ordinary range, which detects the hero and not enemies.
        var listeners = new SpotRange();
        var drum = new DrummerDrumState { stateID = "drum", animController = anim, greatSpot = listeners, healthBuff = 2 };
        // The two states need each other, so drum is made first without its idleState, and this
        // chained assignment fills that gap while it also sets the local variable.
        var idle = drum.idleState = new DrummerIdleState { stateID = "idle", greatSpot = listeners, _drumStateState = drum };
        // Both entries use the same key, so one stroke calls two handlers. Events has to accept
        // repeated keys for this; an ordinary Dictionary would throw on the second.
        var animator = new Animator { Controller = s_moves, Events = { { "drum", drummer.DrumHit }, { "drum", drum.Hearten } } };
        return UnitParts.Assemble(
            "drummer", drummer, rig, animator, anim, UnitParts.Wounds(new()), Pieces.Mind(idle, drum),
            new SceneObject("Drum")
            {
                Position = s_drum,
                Components = { beat },
                Children = { new SceneObject("Wave") { Components = { wave } }, new SceneObject("Notes") { Components = { notes } } },
            },
            Pieces.Range("Listeners", listeners, width: 24, height: 4));
    }

    /// <summary>
    /// The ring has no speed and spreads only by growing: with Size 3.2 it goes from 0.2 of that,
    /// 0.64, to the full 3.2 within 0.6, while it fades out.
    /// </summary>
    static ParticleSystem Wave() => new()
    {
        Picture = "effects/particles/ring", Layer = SortingLayer.Units, Order = 1, PlaysAtOnce = false,
        Life = 0.6f, Size = 3.2f, Speed = 0, Growth = Curve.Line(0.2f, 1), Colors = new() { (0, Color.White.WithAlpha(0.6f)), (1, Color.White.WithAlpha(0)) },
    };

    /// <summary>
    /// Pairs are ranges, so that the notes differ in life, size, speed and tilt instead of rising
    /// as copies of each other.
    /// </summary>
    static ParticleSystem Notes() => new()
    {
        Picture = "effects/particles/note", Layer = SortingLayer.Units, Order = 2, PlaysAtOnce = false,
        Life = (0.9f, 1.4f), Size = (0.3f, 0.45f), Speed = (2, 3.2f), Direction = (30, 80), Angle = (-15, 15), Drag = 0.8f,
    };

    /// <summary>
    /// The two fades mirror each other, and neither state ends by itself, so the flag alone decides
    /// how long he drums, unless he dies.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Drum"],
        Triggers = ["TakeDamage", .. UnitParts.Deaths],
        Floats = ["Beat", "Speed=1"],
        States =
        {
            UnitParts.Dies(),
            new AnimatorState("Idle", PigClips.Idle) { StartBy = "Beat" }.To("Drum", "Drum", fade: 0.25f),
            new AnimatorState("Drum", DrumClips.Drum).To("Idle", "!Drum", fade: 0.25f),
            UnitParts.Fallen(),
        },
        Layers = [Pieces.Wince(PigClips.Hurt, "TakeDamage")],
    };
}
