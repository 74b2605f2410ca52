/*
 * Sorts the item configs into lists by type on the first run, and logs the speed of one unit at
 * the press of a button.
 */
namespace Fenholt.Developer;

public sealed class ItemsDataGetTest : DataExample
{
    public List<WeaponItemDataConfigAccessor> weaponData { get; } = [];
    public List<ArmourItemDataConfigAccessor> armorData { get; } = [];
    public List<ItemDataConfigAccessor> items { get; } = [];

    protected override void OnFirstRun()
    {
        foreach (var item in Data.dataAccessor.configs.items.Values)
        {
            // The try is inside the loop, so an item whose class does not fit its type is logged
            // and the others still follow.
            try
            {
                if (item.type == DataStrings.Items.Types.weapon) weaponData.Add((WeaponItemDataConfigAccessor)item);
                else if (item.type is DataStrings.Items.Types.armour or DataStrings.Items.Types.bracers or DataStrings.Items.Types.helmet)
                    armorData.Add((ArmourItemDataConfigAccessor)item);
            }
            catch (InvalidCastException error) { Log.Error($"item data cast failed with error: {error.Message}"); }
            // Also reached after a failed cast, so this list gets each item, whatever its type.
            items.Add(item);
        }
        Log.Info("Successfully parsed all items");
    }
}

public sealed class WorkingWithUnitsConfigs : DataExample
{
    [ButtonMethod("Log how fast a fast zombie is")]
    public void DoSomethingWithData() => Log.Info($"zombie_fast: {Data.configs.GetUnitConfig("zombie_fast")?.speed}");
}
