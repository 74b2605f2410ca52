/*
 * Hides the rows by scaling them to zero and the background by its alpha, so whoever shows them
 * again must restore both.
 */
namespace Fenholt.Meta;

/// <summary>The rows about a piece of armour.</summary>
public sealed class ShopArmourInfo
{
    public required InventoryArmourTextGUI TextArmour { get; init; }
    public required UIRect[] ArmourInfos { get; init; }
    public required Image Background { get; init; }

    public void HideArmourInfo()
    {
        foreach (var row in ArmourInfos) row.Transform.LocalScale = Vector3.Zero;
    }

    public void HideBackground() => Background.Color = Background.Color.WithAlpha(0);
}
