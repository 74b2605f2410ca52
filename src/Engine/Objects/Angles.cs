/*
 * Converts between degrees, which callers pass and receive, and the radians and quaternions of the
 * maths library.
 */
using System.Numerics;

namespace Fenholt.Engine;

public static class Angles
{
    const float ToRadians = MathF.PI / 180;

    public static Quaternion TurnZ(float degrees) =>
        Quaternion.CreateFromAxisAngle(Vector3.UnitZ, degrees * ToRadians);

    /// <summary>Rotates about z, then x, then y.</summary>
    public static Quaternion Euler(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(y * ToRadians, x * ToRadians, z * ToRadians);

    /// <summary>
    /// A quarter turn about z has W = Z = 0.707, so this becomes Atan2(1, 0), or 90.
    /// </summary>
    public static float AboutZ(Quaternion turn) =>
        MathF.Atan2(2 * (turn.W * turn.Z + turn.X * turn.Y), 1 - 2 * (turn.Y * turn.Y + turn.Z * turn.Z)) / ToRadians;

    public static float Of(Vector3 direction) => MathF.Atan2(direction.Y, direction.X) / ToRadians;

    /// <summary>The shortest rotation from one angle to another, from -180 to 180.</summary>
    public static float Difference(float from, float to)
    {
        // The remainder keeps the sign of the difference: from 350 to 10 it is -340, which becomes
        // 20.
        var turn = (to - from) % 360;
        return turn > 180 ? turn - 360 : turn < -180 ? turn + 360 : turn;
    }
}
