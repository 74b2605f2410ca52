using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// A place from which a scene can be seen. Of all that are switched on, the <see cref="CameraBrain"/> shows
/// the one of highest priority.
/// </summary>
public sealed class VirtualCamera : Component
{
    /// <summary>Whoever is suddenly further away came through a door: the camera does not fly after him.</summary>
    const float LongestWay = 15;

    Vector3 _place;
    float _noisePhase;
    bool _hasPlace;

    public int Priority { get; set; }

    /// <summary>The vertical angle of view in degrees.</summary>
    public float FieldOfView { get; set; } = 40;

    /// <summary>None: the camera stays where its object stands.</summary>
    public Transform? Follow { get; set; }

    /// <summary>Where the followed object stands, seen from the camera.</summary>
    public Vector3 TrackedOffset { get; set; } = new(0, 0, Camera.UsualDistance);

    /// <summary>The seconds in which the camera catches up with most of its way.</summary>
    public float Damping { get; set; }

    /// <summary>Nothing beyond is shown, as behind the walls of a room. One that is too narrow for the picture stands in its middle.</summary>
    public (float Left, float Right)? Ends { get; set; }

    public NoiseSettings? Noise { get; set; }
    public float AmplitudeGain { get; set; }
    public float FrequencyGain { get; set; } = 1;

    internal Vector3 ShownPlace { get; private set; }

    internal override void JoinSystem(World world)
    {
        _hasPlace = false;
        world.Cameras.Join(this);
    }

    internal override void LeaveSystem(World world) => world.Cameras.Leave(this);

    internal void Move(GameTime time)
    {
        var goal = Follow.Alive() ? Follow.Position - TrackedOffset : Position;
        if (Ends is var (left, right)) goal.X = Within(left, right, goal.X);
        var isNear = _hasPlace && Damping > 0 && Vector3.DistanceSquared(goal, _place) < LongestWay * LongestWay;
        _place = isNear ? Vector3.Lerp(goal, _place, MathF.Exp(-time.UnscaledDelta / Damping)) : goal;
        _hasPlace = true;
        _noisePhase += time.Delta * FrequencyGain;
        ShownPlace = Noise is null || AmplitudeGain == 0 ? _place : _place + Noise.At(_noisePhase) * AmplitudeGain;
    }

    float Within(float left, float right, float x)
    {
        var screen = World.Drawing.ScreenSize;
        var halfSeen = TrackedOffset.Z * MathF.Tan(FieldOfView * MathF.PI / 360) * screen.X / screen.Y;
        return right - left > 2 * halfSeen ? Math.Clamp(x, left + halfSeen, right - halfSeen) : (left + right) / 2;
    }
}

/// <summary>How a camera trembles.</summary>
/// <param name="Strength">The widest way to each side.</param>
/// <param name="Frequency">Changes of direction in a second.</param>
public sealed record NoiseSettings(Vector3 Strength, float Frequency)
{
    internal Vector3 At(float seconds)
    {
        var phase = seconds * Frequency;
        return Strength * new Vector3(Noise.At(phase, 0.5f) * 2 - 1, Noise.At(phase, 7.5f) * 2 - 1, Noise.At(phase, 13.5f) * 2 - 1);
    }
}
