namespace Fenholt.Meta;

/// <summary>The labels for the values of a weapon.</summary>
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

    /// <summary>Contains the rows with values. Supplies have only a description.</summary>
    public required SceneObject numbers { get; init; }
    public required Label about { get; init; }
}
