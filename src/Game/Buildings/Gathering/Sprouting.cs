namespace Fenholt.Buildings;

/// <summary>Fills its spawn zone when the day begins, and adds another thing now and then.</summary>
public sealed class Sprouting : Component
{
    public required float every;

    protected override void OnFirstRun()
    {
        var zone = Require<SpawnZone>();
        for (var i = 0; i < zone.maxObjectsCount; i++) zone.SpawnObject();
        Repeat(every, every, zone.SpawnObject);
    }
}
