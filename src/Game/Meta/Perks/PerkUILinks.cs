using System.Globalization;

namespace Fenholt.Meta;

/// <summary>The face of a card. It flies to its slot when the perk is bought.</summary>
public sealed class PerkUILinks
{
    const float LineHeight = 35;

    static readonly Color s_fair = Color.Hex("#fff1cf"), s_tooDear = Color.Hex("#ff8a76");

    public required Image BackGround { get; init; }

    /// <summary>The position of the perk's picture, relative to the centre.</summary>
    public Vector2 IconPlace { get; init; }
    public required Label Name { get; init; }
    public required Label Description { get; init; }

    /// <summary>Shown around the card that was picked.</summary>
    public required UIRect Frame { get; init; }
    public required UIRect CardValue { get; init; }
    public required Label costText { get; init; }

    public event Action? PerkMoveEnded;

    public void SetCostText(int value) => costText.Text = value.ToString(CultureInfo.InvariantCulture);

    public void ShowPrice(bool isAffordable) => costText.Color = isAffordable ? s_fair : s_tooDear;

    public void RefusePrice()
    {
        CardValue.Transform.CompleteTweens();
        CardValue.Transform.ShakePosition(new Vector3(14, 0, 0), 0.3f, vibrato: 14).Unscaled();
    }

    /// <param name="isOfUse">Whether a stat has an effect with the hero's present equipment. Others are shown in grey.</param>
    public void CalculateHeightAndPosition(PerkDataConfig perkData, Func<string, bool> isOfUse)
    {
        var (area, lines) = (Description.Area, 0);
        foreach (var (stat, name, bonus) in perkData.ShownStats)
        {
            var more = string.Create(CultureInfo.InvariantCulture, $"{bonus}%");
            Description.Phrase += isOfUse(stat) ? name + $" +<color=green>{more}</color>\n" : "<color=grey>" + name + $" +{more}</color>\n";
            lines++;
        }
        area.AnchoredPosition -= new Vector2(0, lines * LineHeight / 2);
        area.Size += new Vector2(0, lines * LineHeight);
    }

    public void SelectedAnim(PerkSlot slot, Canvas parent, Action x)
    {
        var (face, clock) = (BackGround.Transform, BackGround.Object.GetAbove<IDealer>()!.Clock());
        face.SetParent(parent.Transform);
        Frame.Object.SetActive(true);
        CardValue.Transform.ScaleTo(new Vector3(0, 0, 1), 0.2f).On(clock);
        face.ScaleTo(new Vector3(0.9f, 0.9f, 1), 0.2f).On(clock);
        face.MoveTo(slot.Transform.Position, 0.3f).Eased(Ease.InBack).After(0.1f).On(clock).OnStart(x).OnComplete(() =>
        {
            slot.ActiveVisual();
            if (PerkMoveEnded is { } ended) ended();
            else BackGround.Object.Destroy();
        });
    }
}
