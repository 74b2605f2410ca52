namespace Fenholt.Actors;

public enum AngleType { High, Low }

/// <summary>Calculates the angle at which a shot of a given speed hits its target under gravity.</summary>
public static class Ballistics
{
    const float Gravity = 9.81f;
    const float ToDegrees = 57.29578f;
    const float StraightUp = 0.0001f;

    /// <summary>If the target is out of reach, returns false and the angle with the greatest range.</summary>
    public static bool CalculateAngle(Vector3 startPos, Vector3 enemyPos, float velocity, out float rotationAngle, bool isHigh)
    {
        var reachable = Discriminant(startPos, enemyPos, velocity) >= 0;
        rotationAngle = Solve(startPos, enemyPos, velocity, isHigh, clampOutOfReach: true);
        return reachable;
    }

    /// <summary>Returns an angle for targets out of reach, too.</summary>
    public static bool CalculateAngle(Vector3 startPos, Vector3 enemyPos, float velocity, out float rotationAngle, AngleType angleType)
    {
        rotationAngle = Solve(startPos, enemyPos, velocity, angleType == AngleType.High, clampOutOfReach: false);
        return true;
    }

    public static float ClampAngle(float angle, float from, float to)
    {
        if (angle < 0) angle += 360;
        return angle > 180 ? MathF.Max(angle, from + 360) : MathF.Min(angle, to);
    }

    static float Discriminant(Vector3 start, Vector3 target, float velocity)
    {
        var (x, y, squared) = (target.X - start.X, target.Y - start.Y, velocity * velocity);
        return squared * squared - Gravity * (Gravity * x * x + 2 * y * squared);
    }

    static float Solve(Vector3 start, Vector3 target, float velocity, bool high, bool clampOutOfReach)
    {
        var way = target.X - start.X;
        // Avoids a division by zero for targets directly above or below.
        var x = MathF.Max(MathF.Abs(way), StraightUp);
        var discriminant = Discriminant(start, target, velocity);
        var root = MathF.Sqrt(clampOutOfReach ? MathF.Max(discriminant, 0) : MathF.Abs(discriminant));
        var squared = velocity * velocity;
        var angle = MathF.Atan((high ? squared + root : squared - root) / (Gravity * x)) * ToDegrees;
        if (way < 0) angle = 180 - angle;
        return angle < 0 ? angle + 360 : angle;
    }
}
