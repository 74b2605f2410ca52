/*
 * Builds the four steps of opening a box: the box pops up, is squashed, the item fades in, and its
 * details unfold. Each method returns its sequence without waiting, so the caller sets the order
 * and can stop a step midway.
 */
namespace Fenholt.Meta;

/// <summary>The animations of a box that opens.</summary>
public sealed class DoShopOpenBoxAnimation(Tweens tweens)
{
    const float Shade = 0.3f;

    public Sequence ViewIconAnimation(UIRect icon) => tweens.Sequence()
        .Append(icon.Transform.ScaleTo(1.25f, 0.3f).From(new Vector3(0.2f)))
        .Append(icon.Transform.ScaleTo(1.05f, 0.2f));

    /// <summary>The box shakes and changes its shape.</summary>
    public Sequence BoxOpenAnimation(UIRect box) => tweens.Sequence()
        .Insert(0, box.Transform.ScaleYTo(0.85f, 1.5f))
        .Insert(0, box.Transform.MoveLocalYTo(-90, 1.5f))
        .Insert(0, box.Transform.PunchRotation(new Vector3(0, 0, 6), 1.5f, vibrato: 15).Eased(Ease.Linear));

    public Sequence ViewItemAnimation(Image icon, Image iconBackground)
    {
        // Hidden at once, because the fades begin at 0.25 s and both pictures would be visible
        // until then.
        iconBackground.Color = icon.Color = Color.White.WithAlpha(0);
        // The background overshoots to 1.2 and settles by 0.7 s. Its second scaling starts at 0.55
        // s, just when the first ends, so the two never pull at the same scale.
        return tweens.Sequence()
            .Insert(0.25, iconBackground.Transform.ScaleTo(1.2f, 0.3f))
            .Insert(0.55, iconBackground.Transform.ScaleTo(1, 0.15f))
            .Insert(0.25, iconBackground.FadeTo(1, 0.4f))
            .Insert(0.25, icon.FadeTo(1, 0.4f));
    }

    /// <summary>The item moves aside for its name and its values, which appear one after another.</summary>
    public Sequence ViewItemInfoAnimation(ShopIconInfo icon, IReadOnlyList<UIRect> rows, Image rowsBackground)
    {
        // Name, rarity and rows only grow to 1 here, so they must have been shrunk beforehand to
        // appear at all.
        var steps = tweens.Sequence()
            .Insert(0, icon.IconBackgroundTransform.AnchoredXTo(-107.9f, 0.5f).Eased(Ease.Linear))
            .Insert(0, icon.ItemIconContainer.AnchoredYTo(-170, 0.25f).Eased(Ease.Linear))
            .Insert(0, icon.ItemIconBackground.FadeTo(Shade, 0.25f))
            .Insert(0.4, icon.ItemName.Transform.ScaleTo(1, 0.25f))
            .Insert(0.45, icon.ItemRarity.Transform.ScaleTo(1, 0.25f))
            .Insert(0, rowsBackground.FadeTo(Shade, 0.25f));
        // Each row starts 0.08 s after the one before: the third runs from 0.16 s to 0.56 s. From
        // five rows on, the last row ends after the rarity text, at 0.72 s against 0.7 s.
        for (var i = 0; i < rows.Count; i++) steps.Insert(0.08 * i, rows[i].Transform.ScaleTo(1, 0.4f));
        return steps;
    }
}
