namespace Fenholt.Engine;

/// <summary>
/// Steps of stiff legs. On the ground a foot moves back at an even speed, so that it stands still
/// under a figure that moves forward; the keys follow from that instead of being drawn by hand.
/// Lengths are in hundredths of a unit.
/// </summary>
public sealed record Gait
{
    const int KeysInCycle = 16;

    /// <summary>From the hip to the ground.</summary>
    public required double Leg { get; init; }

    /// <summary>The way of a foot while it is on the ground.</summary>
    public required double Stride { get; init; }

    /// <summary>The share of the cycle that a foot is on the ground; below a half both feet leave it.</summary>
    public double Stance { get; init; } = 0.5;

    /// <summary>How high a foot rises on its way forward.</summary>
    public double Lift { get; init; } = 14;

    /// <summary>How far a leg leans forward and back, in degrees.</summary>
    public double Swing { get; init; } = 28;

    /// <summary>How far each foot steps towards the line between both hips.</summary>
    public double Gather { get; init; } = 16;

    /// <summary>Legs that step together, and those that step half a cycle later.</summary>
    public string[] First { get; init; } = ["leg-front"];
    public string[] Second { get; init; } = ["leg-back"];

    internal ClipKey[] KeysOfFirst => Keys(phase: 0, Gather);
    internal ClipKey[] KeysOfSecond => Keys(phase: 0.5, -Gather);

    ClipKey[] Keys(double phase, double centre)
    {
        var keys = new ClipKey[KeysInCycle + 1];
        for (var i = 0; i <= KeysInCycle; i++)
        {
            var time = (double)i / KeysInCycle;
            keys[i] = Key(time, (time + phase) % 1, centre);
        }
        return keys;
    }

    ClipKey Key(double time, double at, double centre)
    {
        var isDown = at <= Stance;
        var share = isDown ? at / Stance : (at - Stance) / (1 - Stance);
        var ahead = isDown ? 1 - 2 * share : -Math.Cos(Math.PI * share);
        var turn = -Swing * ahead;
        var foot = Stride / 2 * ahead;
        var hip = foot + Leg * Math.Sin(turn * Math.PI / 180);
        return (time, turn, hip + centre, isDown ? 0 : -Lift * Math.Sin(Math.PI * share));
    }
}
