namespace Fenholt.Buildings;

/// <summary>A wall, which tells when it begins or ceases to hold enemies back.</summary>
public sealed class BuildingBarricade : Building
{
    public readonly SceneEvent<bool> onBarricadeAwailabilityChange = [];
}
