namespace Fenholt.Meta;

/// <summary>Where the numbers of a weapon are written.</summary>
public sealed class InventoryWeaponTextGUI
{
    public required Label Name { get; init; }
    public required Image image { get; init; }
    public required Label damage { get; init; }
    public required Label damageType { get; init; }
    public required Label criticalDamage { get; init; }
    public required Label criticalChance { get; init; }
    public required Label attackSpeed { get; init; }
    public required Label attackRange { get; init; }

    /// <summary>Holds the rows of numbers; things that are used up have only words.</summary>
    public required SceneObject numbers { get; init; }
    public required Label about { get; init; }
}
