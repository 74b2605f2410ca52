namespace Fenholt.Developer;

/// <summary>Knows where cheats put what they make.</summary>
public abstract class CheatSpawnPointProvider : Component
{
    public abstract Vector3 GetSpawnPoint();
}

public sealed class CheatTransformPointProvider : CheatSpawnPointProvider
{
    public required Transform _spawnPoint;

    public override Vector3 GetSpawnPoint() => _spawnPoint.Position;
}
