using System.Globalization;

namespace Fenholt.Meta;

/// <summary>One reel of the talent wheel, with the texts about its talent.</summary>
public sealed class RouleteSlot
{
    public required int SlotID { get; init; }

    /// <summary>Chooses the talent.</summary>
    public required Button SlotButton { get; init; }

    /// <summary>The reel. Its icons stand in a column, and the first one wins.</summary>
    public required UIRect Layout { get; init; }
    public required float Duration { get; init; }

    /// <summary>The number of icons on the reel.</summary>
    public required int Count { get; init; }
    public required Label type { get; init; }
    public required Label additiveStat { get; init; }
    public required Label changes { get; init; }

    /// <summary>The winning icon of the current roll.</summary>
    public UIRect? SkillIcon { get; private set; }
    public UIRect SlotButtonRect => SlotButton.Object.Require<UIRect>();

    public bool HasLanded => Layout.AnchoredPosition.Y < 1;

    public void ActiveText() => ShowTexts(true);
    public void HideText() => ShowTexts(false);

    /// <summary>Moves the reel back to its last icon.</summary>
    public void CalculateAndSetNewPosition() => Layout.AnchoredPosition = new(0, (Count - 1) * AbilityData.skillSize.Y - 0.5f);

    public void SetTalentStats(
        AbilityData ability,
        RarityConfigData rare,
        HeroDataAccessor accessor,
        ContiniousStatUpgradeConfigAccessor statsUpgrade,
        bool basic)
    {
        float now = statsUpgrade.getLevelConfig(accessor.hero_stats_upgrades.getTalentLevel(ability.skillID))?.bonus ?? 0;
        if (!basic) now += accessor.tempTalents.getStatValueByName(ability.skillID);
        type.Phrase = ability.name;
        var color = accessor.Uses(ability.skillID) ? "green" : "grey";
        additiveStat.Text = $"<color={color}>+{rare.bonusValue}%</color>";
        changes.Phrase = ability.bonusDescription + string.Create(
            CultureInfo.InvariantCulture,
            $"\n{now}% <size=105%>></size> <color={color}>{now + rare.bonusValue}%</color>");
    }

    public IEnumerable<SceneObject> GetAllTalentObjects() => Layout.Object.Children;
    public void GetSkillIcon(UIRect rect) => SkillIcon = rect;

    void ShowTexts(bool shown)
    {
        foreach (var text in (Label[])[type, additiveStat, changes]) text.Object.SetActive(shown);
    }
}
