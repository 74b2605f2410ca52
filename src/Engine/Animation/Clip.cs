using System.Collections;
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// Keyframed movement of a cut-out figure. A row names a part and its keys: the time (0 to 1), the rotation in degrees
/// clockwise, the offset right and down in hundredths of a unit and, if needed, the part's height (1 is normal, 0 hides
/// it). Children follow their parent. The last key of a loop must equal the first.
/// </summary>
public sealed class Clip(string name, double seconds, bool loops = true) : IEnumerable
{
    readonly List<Track> _tracks = [];

    public string Name { get; } = name;
    public float Length { get; } = (float)seconds;
    public bool Loops { get; } = loops;

    /// <summary>The walking speed, in units per second, at which the feet do not slide.</summary>
    public float GroundSpeed { get; private set; }

    /// <summary>Sorted by time.</summary>
    internal ClipEvent[] Events { get; private set; } = [];

    /// <summary>The parts that it moves.</summary>
    public IEnumerable<string> Parts => _tracks.Select(static track => NameTable.NameOf(track.Part));

    public void Add(string part, params ReadOnlySpan<ClipKey> keys)
    {
        if (Loops && keys[0].Pose != keys[^1].Pose) throw new ArgumentException($"{Name}: the keys of \"{part}\" do not close the loop");
        _tracks.Add(new Track(part, keys, isSmooth: true));
    }

    /// <summary>Adds the leg movement of a walk.</summary>
    public void Add(Gait gait)
    {
        foreach (var leg in gait.First) _tracks.Add(new Track(leg, gait.KeysOfFirst, isSmooth: false));
        foreach (var leg in gait.Second) _tracks.Add(new Track(leg, gait.KeysOfSecond, isSmooth: false));
        GroundSpeed = (float)(gait.Stride / 100 / (gait.Stance * Length));
    }

    /// <summary>Adds an event at a time from 0 to 1.</summary>
    public void Add(double at, string name, string text = "") =>
        Events = [.. Events.Append(new ClipEvent((float)at, name, text)).OrderBy(happening => happening.At)];

    /// <summary>A copy with only these parts and without events.</summary>
    public Clip Only(params string[] parts) => Pick($"{Name}Only", parts.Contains);

    /// <summary>A copy with events but without these parts, so that another layer can move them.</summary>
    public Clip Without(params string[] parts)
    {
        var rest = Pick(Name, part => !parts.Contains(part));
        rest.Events = Events;
        return rest;
    }

    /// <summary>The same movement for a figure of another size.</summary>
    public Clip Sized(float size)
    {
        var sized = new Clip(Name, Length, Loops) { GroundSpeed = GroundSpeed * size, Events = Events };
        foreach (var track in _tracks) sized._tracks.Add(track.Sized(size));
        return sized;
    }

    /// <summary>Adds the pose at this time. If there is a pose below, adds only the difference from it.</summary>
    internal void AddTo(Span<Vector4> pose, ReadOnlySpan<Vector4> below, ReadOnlySpan<short> slotOfName, float at, float weight)
    {
        foreach (var track in _tracks)
        {
            if (track.Part >= slotOfName.Length) continue;
            var slot = slotOfName[track.Part];
            if (slot < 0) continue;
            var value = track.At(at);
            if (!below.IsEmpty) value -= below[slot];
            pose[slot] += value * weight;
        }
    }

    public override string ToString() => Name;

    IEnumerator IEnumerable.GetEnumerator() => _tracks.GetEnumerator();

    Clip Pick(string name, Func<string, bool> takes)
    {
        var clip = new Clip(name, Length, Loops);
        clip._tracks.AddRange(_tracks.Where(track => takes(NameTable.NameOf(track.Part))));
        return clip;
    }

    sealed class Track
    {
        readonly float[] _times;
        readonly Vector4[] _poses;
        readonly bool _isSmooth;

        public Track(string part, ReadOnlySpan<ClipKey> keys, bool isSmooth)
        {
            Part = NameTable.NumberOf(part);
            _isSmooth = isSmooth;
            _times = new float[keys.Length];
            _poses = new Vector4[keys.Length];
            for (var i = 0; i < keys.Length; i++) (_times[i], _poses[i]) = (keys[i].Time, keys[i].Pose);
        }

        Track(int part, float[] times, Vector4[] poses, bool isSmooth) => (Part, _times, _poses, _isSmooth) = (part, times, poses, isSmooth);

        public int Part { get; }

        public Track Sized(float size) => new(Part, _times, Array.ConvertAll(_poses, pose => pose * new Vector4(1, size, size, 1)), _isSmooth);

        public Vector4 At(float time)
        {
            var times = _times;
            if (time <= times[0]) return _poses[0];
            for (var i = 1; i < times.Length; i++)
            {
                if (time > times[i]) continue;
                var share = (time - times[i - 1]) / (times[i] - times[i - 1]);
                if (_isSmooth) share = share * share * (3 - 2 * share);
                return _poses[i - 1] + (_poses[i] - _poses[i - 1]) * share;
            }
            return _poses[^1];
        }
    }
}

/// <summary>Written as a plain tuple: <c>(0.5, -30, 12, 0)</c>.</summary>
public readonly record struct ClipKey(float Time, Vector4 Pose)
{
    public static implicit operator ClipKey((double Time, double Turn, double Right, double Down) key) =>
        (key.Time, key.Turn, key.Right, key.Down, 1);

    public static implicit operator ClipKey((double Time, double Turn, double Right, double Down, double Height) key) =>
        new((float)key.Time, RigPose.Of((float)-key.Turn, (float)key.Right / 100, (float)-key.Down / 100, (float)key.Height));
}

/// <summary>An event during a clip, such as a hit or a step.</summary>
public readonly record struct ClipEvent(float At, string Name, string Text);

/// <summary>The pose of a part: rotation in radians, offset from the joint, and height minus 1. Zero is the rest pose.</summary>
static class RigPose
{
    public static Vector4 Of(float degrees, float right, float up, float height) =>
        new(degrees * MathF.PI / 180, right, up, height - 1);
}
