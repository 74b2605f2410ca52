namespace Fenholt.Buildings;

/// <summary>Every lit bonfire raises the health of all units, and the caravan's chest contains more.</summary>
public sealed class ChestAndBonfireUpgrade : SpentUpgrade
{
    public float AddedValue { get; set; }
    public float HealthUpgradeValue { get; set; }

    readonly List<Component> _activeBonfires = [];

    public int BonfireCount => _activeBonfires.Count;
    public event Action? onAddedBonfire;

    public void AddBonfire(Component bonfire)
    {
        if (_activeBonfires.Contains(bonfire)) return;
        _activeBonfires.Add(bonfire);
        onAddedBonfire?.Invoke();
    }
}
