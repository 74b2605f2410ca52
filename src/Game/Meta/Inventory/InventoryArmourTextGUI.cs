namespace Fenholt.Meta;

/// <summary>The labels for the values of a piece of armour.</summary>
public sealed class InventoryArmourTextGUI
{
    public required Label Name { get; init; }
    public required Image image { get; init; }
    public required Label armour { get; init; }
    public required Label armourType { get; init; }

    /// <summary>Tells that the piece does not match the rest of the hero's armour.</summary>
    public Label? warning { get; init; }
}
