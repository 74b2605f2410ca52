/*
 * Fills a window with a perk's name, rarity, description and stat bonuses, and stretches it to fit
 * them. PerkSlot creates a new window for each click and calls Init; Close destroys it.
 */
using System.Globalization;

namespace Fenholt.Meta;

/// <summary>Explains a perk and its effects.</summary>
public sealed class PerkModalWindow : Component
{
    const float LineHeight = 70;

    public required Image perkBg, perkIcon;
    public required Label perkName, perkRarity, perkAbout;

    /// <summary>Their heights grow with the number of stats.</summary>
    public required UIRect frame, textBackground;
    public required Label text;
    public SoundProvider? openWindowSound;

    SoundsPlayer? _soundsPlayer;

    [Inject]
    public void Construct(SoundsPlayer soundsPlayer) => _soundsPlayer = soundsPlayer;

    public void Init(PerkDataConfig perk, RarityConfigData rarity)
    {
        Object.SetActive(true);
        _soundsPlayer?.PlayOneTime(openWindowSound);
        (perkName.Phrase, perkAbout.Phrase) = (perk.perkName, perk.perkDescription);
        perkRarity.Phrase = $"<color={HexOf(rarity.particleColor)}>" + Phrase.Of($"rarity.{rarity.rarityType}") + "</color>";
        (perkBg.Picture, perkIcon.Picture) = (rarity.background, perk.perkSprite);
        CalculateAndSetUI(perk);
    }

    /// <summary>
    /// Adds one line for each non-zero stat that has a name. The rectangles grow relative to their
    /// current size, so this should run once per window: three stats add 210 to each height and
    /// lower each position by 105.
    /// </summary>
    public void CalculateAndSetUI(PerkDataConfig perkData)
    {
        text.Text = "";
        var lines = 0;
        foreach (var (stat, name, bonus) in perkData.ShownStats)
        {
            text.Phrase += $"{(lines > 0 ? "\n" : "")}  <size=60><sprite name={stat}></size>" + name + string.Create(
                CultureInfo.InvariantCulture,
                $"   +<color=green>{bonus}%</color>");
            lines++;
        }
        foreach (var rect in (UIRect[])[text.Area, frame, textBackground])
        {
            rect.Size += new Vector2(0, lines * LineHeight);
            rect.AnchoredPosition -= new Vector2(0, lines * LineHeight / 2);
        }
    }

    public void Close() => Object.Destroy();

    /// <summary>
    /// Each channel is cut to a whole number, so 0.5 becomes 127, written 7F. Alpha is left out.
    /// </summary>
    static string HexOf(Color color) => $"#{(int)(color.R * 255):X2}{(int)(color.G * 255):X2}{(int)(color.B * 255):X2}";
}
