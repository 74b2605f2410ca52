/*
 * Drives one talent cell from locked to learned. OnCreated finds the talent by skillID and leaves
 * the button disabled; UnlockTalent then fills the cell, either through SetOccupied for a talent
 * just won, with animation, or through UpdateTalent for one learned earlier, without. Clicking the
 * button sends the stored SkillData to the shared description.
 */
using System.Globalization;

namespace Fenholt.Meta;

/// <summary>The cell of one talent on the hero's screen, locked until he has learned it.</summary>
public sealed class MetaAvailableSkill : Component
{
    const string None = "null";

    public string skillID = None;
    public required Image skillIcon, skillBg;

    /// <summary>The permanent bonus, and the bonus for the current set only.</summary>
    public required Label count, forSet;
    public required SkillDescription skillDescription;
    public required LockerUI Locker;
    public required ArmyButton ArmyButton;

    LoadedConfigs _configs = null!;

    public AbilityData? SkillData { get; private set; }
    public string SkillBackground { get; private set; } = "";

    /// <summary>The permanent bonus in percent.</summary>
    public int Count { get; private set; }

    /// <summary>The bonus in percent that lasts until the end of the set.</summary>
    public int CountForSet { get; private set; }
    /// <summary>
    /// Set in OnCreated, so the unlocking methods must not run before that.
    /// </summary>
    public Button button { get; private set; } = null!;
    public bool isOccupied { get; private set; }

    [Inject]
    public void Construct(LoadedConfigs configs) => _configs = configs;

    public void SetInfo()
    {
        // Does nothing while the cell is locked, as SkillData is still null.
        if (SkillData is { } skill) skillDescription.SetInfo(skill);
    }

    /// <summary>
    /// Replaces the bonus; a caller that wants to add to it passes the sum.
    /// </summary>
    public void SetNewCount(int value)
    {
        Count = value;
        count.Text = value.ToString(CultureInfo.InvariantCulture);
    }

    public void SetOccupied(AbilityData talent, RarityConfigData rarity)
    {
        // Comes first because it sets Count and SkillData, which the next two steps read.
        UnlockTalent(talent, rarity.bonusValue, withAnim: true);
        skillDescription.SetInfoFrameText(talent, Count);
        // Acts like a click by the player, so SetInfo and any other listeners run and the new
        // talent is shown as selected.
        button.onClick.Invoke();
    }

    public void UnlockTalent(AbilityData talent, float statValueByName, bool withAnim)
    {
        (SkillData, isOccupied, button.Interactable) = (talent, true, true);
        skillBg.Color = Color.White;
        (skillIcon.Picture, skillIcon.Color) = (talent.skillSprite, Color.White);
        // The cast cuts off decimals: 7.9 becomes 7.
        SetNewCount((int)statValueByName);
        count.Object.SetActive(true);
        if (withAnim) Locker.Unlock(isFastUnlock: false);
        else Locker.Object.SetActive(false);
    }

    /// <summary>Shows what the hero has already learned.</summary>
    public void UpdateTalent(float statValueByName, float forThisSet)
    {
        // The talent must exist in the configs for this skillID; unlocking reads its picture.
        UnlockTalent(Talent!, statValueByName, withAnim: false);
        CountForSet = (int)forThisSet;
        // Unlocking has just switched this label on. A talent with a bonus for the set only, say 0
        // and 5, hides it again and shows just "+5".
        count.Object.SetActive(Count > 0);
        forSet.Text = CountForSet > 0 ? string.Create(CultureInfo.InvariantCulture, $"+{CountForSet}") : "";
    }

    protected override void OnCreated()
    {
        button = Object.Require<Button>();
        button.Interactable = false;
        button.onClick.AddListener(SetInfo);
        SkillBackground = skillBg.Picture;
        if (Talent is { } talent) skillIcon.Picture = talent.skillSprite;
        // Without a matching talent there is no picture, so the icon is switched off.
        skillIcon.Enabled = Talent is not null;
        count.Object.SetActive(false);
        forSet.Text = "";
    }

    AbilityData? Talent => _configs.Talents.Find(talent => talent.skillID == skillID);
}
