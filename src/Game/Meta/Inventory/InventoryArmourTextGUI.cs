namespace Fenholt.Meta;

/// <summary>Where the numbers of a piece of armour are written.</summary>
public sealed class InventoryArmourTextGUI
{
    public required Label Name { get; init; }
    public required Image image { get; init; }
    public required Label armour { get; init; }
    public required Label armourType { get; init; }
}
