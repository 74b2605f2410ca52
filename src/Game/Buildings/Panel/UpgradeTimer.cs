/*
 * Shows the remaining construction time against the full duration whenever the module reports a
 * change.
 */
namespace Fenholt.Buildings;

/// <summary>Shows how long a construction would still take one builder.</summary>
public sealed class UpgradeTimer : ProgressTimer
{
    Building.UpgradeModule buildUpgrdModule = null!;

    protected override bool WantsHands => buildUpgrdModule.buildZone is { buildPower: 0 };

    public override void Init()
    {
        base.Init();
        buildUpgrdModule = building.upgradesModule;
        buildUpgrdModule.onConstructionTimeChange += ShowTimeLeft;
        // Fills the display once at the start, because the event only reports later changes.
        ShowTimeLeft(buildUpgrdModule.buildingTimeRemains);
    }

    void ShowTimeLeft(float seconds) => ShowTime(seconds, buildUpgrdModule.buildingDuration);
}
