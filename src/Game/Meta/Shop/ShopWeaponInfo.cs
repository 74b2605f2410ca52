namespace Fenholt.Meta;

/// <summary>The rows about a weapon, or the description of a supply.</summary>
public sealed class ShopWeaponInfo
{
    public required InventoryWeaponTextGUI TextWeapon { get; init; }
    public required UIRect[] WeaponInfos { get; init; }
    public required Image Background { get; init; }

    public void HideWeaponInfo()
    {
        foreach (var row in WeaponInfos) row.Transform.LocalScale = Vector3.Zero;
    }

    public void HideBackground() => Background.Color = Background.Color.WithAlpha(0);
}
