namespace Fenholt.Meta;

/// <summary>The box that opens, and its contents with their name.</summary>
public sealed class ShopIconInfo
{
    public required UIRect ItemIconContainer { get; init; }
    public required Image ItemIconBackground { get; init; }
    public required Image IconBackground { get; init; }
    public required Image Icon { get; init; }
    public required Image BoxIcon { get; init; }
    public required Label ItemName { get; init; }

    /// <summary>Whether the item is new, or how many of it the player has now.</summary>
    public required Label ItemRarity { get; init; }

    public UIRect BoxIconTransform => BoxIcon.Area;
    public UIRect IconBackgroundTransform => IconBackground.Area;

    public void HideItemIcon()
    {
        foreach (var part in (Component[])[BoxIcon, ItemName, ItemRarity, IconBackground]) part.Transform.LocalScale = Vector3.Zero;
        ItemIconBackground.Color = ItemIconBackground.Color.WithAlpha(0);
    }
}
