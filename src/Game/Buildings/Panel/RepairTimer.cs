/*
 * Shows the time left of a repair against a total that grows with new damage. Entering the repair
 * state takes the full repair time from the level's data and starts both figures at the time left.
 * From then on health changes refresh the display; outside that state they are ignored.
 */
namespace Fenholt.Buildings;

/// <summary>Shows how long repairs still take. New damage extends the whole time.</summary>
public sealed class RepairTimer : ProgressTimer
{
    const float LongestRepair = 1000;

    BaseRepairZone? _repairs;
    float _wholeRepair;
    float fullNeedTimeToPass;
    float prevTimeRemains;

    /// <summary>False while enemies are near, because no unit could repair it then.</summary>
    protected override bool WantsHands => _repairs is { RecruitsOnSpot: 0, needToRepair: true };

    float TimeLeft => (1 - building.integrity.hpPercent) * _wholeRepair;

    public override void Init()
    {
        base.Init();
        _repairs = building.Object.GetBelow<BaseRepairZone>();
        building.onStateChanged.AddListener(StateChanged);
        building.integrity.onHealthChange += (_, _) => UpdateTime();
        StateChanged(building.state);
    }

    void StateChanged(Building.State state)
    {
        if (state != Building.State.Repearing) return;
        _wholeRepair = FindWholeRepair();
        fullNeedTimeToPass = prevTimeRemains = TimeLeft;
        UpdateTime();
    }

    float FindWholeRepair()
    {
        if (building.structureConfig?.getLevelDataOfStructure(building.level) is { } level) return level.full_repair_time;
        Log.Error(
            $"there is no level data for level {building.level + 1} in building \"{building.buildingID}\". "
            + "Please add it to database or fix errors that removed it");
        return LongestRepair;
    }

    void UpdateTime()
    {
        if (building.state != Building.State.Repearing) return;
        var left = TimeLeft;
        // Only increases of the time left are added. With a full repair of 100 and health 0.4 the
        // total is 60; healing to 0.7 keeps it at 60, and damage down to 0.5 then makes it 80.
        fullNeedTimeToPass += MathF.Max(left - prevTimeRemains, 0);
        prevTimeRemains = left;
        ShowTime(left, fullNeedTimeToPass);
    }
}
