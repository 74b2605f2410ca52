/*
 * Compares the selected item with the hero's present stats. While enabled, it listens to the slot
 * manager: a selection runs CheckStats, which clears the bars and then previews the item's
 * PlayerStatChange effects, and a deselection runs HideStats. Both subscriptions end when it is
 * disabled.
 */
namespace Fenholt.Meta;

/// <summary>Shows the hero's stats beside his equipment. While an item is selected, they show how it would change them.</summary>
public sealed class StatChangeWindow : Component
{
    public required SlotManager slotManager;
    public required StatChangeBar healthBar;
    public required StatChangeBar attackPowerBar;
    public required StatChangeBar defenseBar;

    /// <summary>Shown around the bars during a comparison.</summary>
    public required SceneObject backGround;

    StatChangeBar[] Bars => [healthBar, attackPowerBar, defenseBar];

    protected override void OnEnabled()
    {
        slotManager.OnSelect += CheckStats;
        slotManager.OnDeselect += HideStats;
        HideStats();
    }

    protected override void OnDisabled()
    {
        slotManager.OnSelect -= CheckStats;
        slotManager.OnDeselect -= HideStats;
    }

    public void CheckStats()
    {
        // Cleared first, because an item without stat changes returns from the next call without
        // touching any bar or the background.
        HideStats();
        CheckEquippedStats(slotManager.selected?.Item);
    }

    public void HideStats()
    {
        backGround.SetActive(false);
        foreach (var bar in Bars) bar.ResetFills();
    }

    public void CheckEquippedStats(Item? item)
    {
        if (item is null) return;
        foreach (var function in item.functions)
        {
            if (function is not PlayerStatChange change) continue;
            backGround.SetActive(true);
            // A bar belongs to an effect when both refer to the same stat store. Bars of other
            // stats keep their reset fill.
            foreach (var bar in Bars)
                if (bar.stat == change.stat)
                    bar.ShowStatChange(change.value);
        }
    }
}
