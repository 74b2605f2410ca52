namespace Fenholt.Units;

/// <summary>Chooses the target of a shooter.</summary>
public static class TargetChoice
{
    const int Unimportant = -100;

    /// <summary>The enemy with the highest priority, then the nearest. Enemies without a priority come last.</summary>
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
