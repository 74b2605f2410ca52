using System.Numerics;

namespace Fenholt.Engine;

/// <summary>A possible view of a scene. The <see cref="CameraBrain"/> shows the enabled one with the highest priority.</summary>
public sealed class VirtualCamera : Component
{
    /// <summary>A followed object that is suddenly further away has gone through a door. The camera then jumps to it.</summary>
    const float LongestWay = 15;

    Vector3 _place;
    float _noisePhase;
    bool _hasPlace;

    public int Priority { get; set; }

    /// <summary>The vertical angle of view in degrees.</summary>
    public float FieldOfView { get; set; } = 40;

    /// <summary>Null: the camera stays at its own object.</summary>
    public Transform? Follow { get; set; }

    /// <summary>The position of the followed object relative to the camera.</summary>
    public Vector3 TrackedOffset { get; set; } = new(0, 0, Camera.UsualDistance);

    /// <summary>The seconds in which the camera covers most of the distance.</summary>
    public float Damping { get; set; }

    /// <summary>The visible area ends here, for example at the walls of a room. If it is narrower than the screen, it is centred.</summary>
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

/// <summary>Camera shake.</summary>
/// <param name="Strength">The largest offset on each axis.</param>
/// <param name="Frequency">Changes of direction per second.</param>
public sealed record NoiseSettings(Vector3 Strength, float Frequency)
{
    internal Vector3 At(float seconds)
    {
        var phase = seconds * Frequency;
        return Strength * new Vector3(Noise.At(phase, 0.5f) * 2 - 1, Noise.At(phase, 7.5f) * 2 - 1, Noise.At(phase, 13.5f) * 2 - 1);
    }
}
