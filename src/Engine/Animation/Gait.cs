namespace Fenholt.Engine;

/// <summary>
/// Computes the leg keys of a walk. A foot on the ground moves back at a constant speed, so that it does not slide while
/// the figure moves forward. Lengths are in hundredths of a unit.
/// </summary>
public sealed record Gait
{
    const int KeysInCycle = 16;

    /// <summary>The length from hip to ground.</summary>
    public required double Leg { get; init; }

    /// <summary>The distance that a foot moves back while it is on the ground.</summary>
    public required double Stride { get; init; }

    /// <summary>The fraction of the cycle that a foot is on the ground. Below 0.5 both feet are in the air at times.</summary>
    public double Stance { get; init; } = 0.5;

    /// <summary>How high a foot rises on its way forward.</summary>
    public double Lift { get; init; } = 14;

    /// <summary>How far a leg leans forward and back, in degrees.</summary>
    public double Swing { get; init; } = 28;

    /// <summary>How far each leg is moved towards the middle between both hips.</summary>
    public double Gather { get; init; } = 16;

    /// <summary>Legs that move together. The second group is half a cycle behind.</summary>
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
