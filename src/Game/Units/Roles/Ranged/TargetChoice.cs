namespace Fenholt.Units;

/// <summary>Whom a shooter picks out of a crowd.</summary>
public static class TargetChoice
{
    const int Unimportant = -100;

    /// <summary>The most important, and of equals the nearest; who has no rank counts only when nobody has one.</summary>
    public static Enemy? Choose(this List<Enemy> enemies, Vector3 from)
    {
        Enemy? chosen = null;
        var (best, shortest) = (Unimportant, float.PositiveInfinity);
        foreach (var enemy in enemies)
        {
            var rank = enemy.ShootingPriority is { Priority: > Unimportant } priority ? priority.Priority : Unimportant;
            var distance = Vector3.DistanceSquared(enemy.Position, from);
            if (rank < best || rank == best && distance >= shortest) continue;
            (chosen, best, shortest) = (enemy, rank, distance);
        }
        return chosen;
    }
}
