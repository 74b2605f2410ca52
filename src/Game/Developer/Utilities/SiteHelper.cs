/*
 * Both buttons hand a pair of actions to ForEach, one for simple structures and one for the
 * upgrade module of village buildings, because the two kinds share no common method here.
 */
namespace Fenholt.Developer;

/// <summary>Speeds up or finishes construction, for buildings of the village and simple structures.</summary>
public sealed class SiteHelper : Component
{
    [ButtonMethod("Push all sites on")]
    public void PushOn() => ForEach(static site => site.IncreaseProgress(), static upgrade => upgrade.SpeedUpBuilding());

    [ButtonMethod("Finish all sites")]
    public void Finish() => ForEach(static site => site.FinishBuilding(), static upgrade => upgrade.FinishBuilding());

    void ForEach(Action<BuildZone> simple, Action<Building.UpgradeModule> usual)
    {
        foreach (var site in Object.Scene!.FindAll<BuildZone>()) simple(site);
        // Only buildings in construction or reconstruction are touched; simple sites above are not
        // filtered.
        foreach (var building in Object.Scene!.FindAll<Building>())
            if (building.state is Building.State.InConstruction or Building.State.InReconstruction)
                usual(building.upgradesModule);
    }
}
