/*
 * Lets a component decide the spawn position. The transform variant reads it at each call, so it
 * follows a moving object.
 */
namespace Fenholt.Developer;

/// <summary>Provides the position where cheats create objects.</summary>
public abstract class CheatSpawnPointProvider : Component
{
    public abstract Vector3 GetSpawnPoint();
}

public sealed class CheatTransformPointProvider : CheatSpawnPointProvider
{
    public required Transform _spawnPoint;

    public override Vector3 GetSpawnPoint() => _spawnPoint.Position;
}
