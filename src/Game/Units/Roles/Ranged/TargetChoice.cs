namespace Fenholt.Units;

/// <summary>Chooses the target of a unit that shoots.</summary>
public static class TargetChoice
{
    const int Unimportant = -100;

    /// <summary>Returns the enemy with the highest priority, and the nearest of several. Enemies without a priority come last.</summary>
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
