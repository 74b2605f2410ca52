using System.Numerics;
using System.Runtime.InteropServices;

namespace Fenholt.Engine;

/// <summary>
/// Physics steps and frames do not coincide. What the last step moved is therefore drawn part of the way back, so that it
/// moves smoothly. Game code always sees the true positions.
/// </summary>
public sealed class StepMotion
{
    /// <summary>An object that gets further in one step was moved there by code and must not glide.</summary>
    const float LongestWay = 2;

    readonly GameTime _time;
    readonly List<Moved> _moved = [];
    int _step;
    bool _inStep;

    internal StepMotion(GameTime time) => _time = time;

    struct Moved
    {
        public Transform Transform;
        public Vector3 Start, Way, TruePlace;
    }

    /// <summary>Moves everything to where it is drawn now, until the result is disposed.</summary>
    public Shown Show()
    {
        var missing = 1 - (float)((_time.Now - _time.Physics) / GameTime.PhysicsStep);
        foreach (ref var moved in CollectionsMarshal.AsSpan(_moved))
        {
            moved.TruePlace = moved.Transform.LocalPosition;
            moved.Transform.LocalPosition -= moved.Way * missing;
        }
        return new Shown(this);
    }

    internal void BeginStep()
    {
        _moved.Clear();
        _step++;
        _inStep = true;
    }

    internal void EndStep()
    {
        _inStep = false;
        foreach (ref var moved in CollectionsMarshal.AsSpan(_moved))
        {
            var way = moved.Transform.LocalPosition - moved.Start;
            moved.Way = way.Length() > LongestWay ? Vector3.Zero : way;
        }
    }

    /// <summary>Must be called before a position changes.</summary>
    internal void Note(Transform transform)
    {
        if (!_inStep || transform.MovedInStep == _step) return;
        transform.MovedInStep = _step;
        _moved.Add(new Moved { Transform = transform, Start = transform.LocalPosition });
    }

    public readonly struct Shown(StepMotion motion) : IDisposable
    {
        public void Dispose()
        {
            foreach (var moved in motion._moved) moved.Transform.LocalPosition = moved.TruePlace;
        }
    }
}
