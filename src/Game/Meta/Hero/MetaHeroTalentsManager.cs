/*
 * Connects the talent cells with the hero's progress and with the purchase. The buy button only
 * opens the roulette object; BuySkill takes the price, and SetNewSkill puts the resulting talent
 * into its cell and checks again whether another can be bought. UpdateTalentView fills the cells
 * from the stored progress.
 */
namespace Fenholt.Meta;

/// <summary>Shows all talents of the hero, and lets the player buy another one.</summary>
public sealed class MetaHeroTalentsManager : Component
{
    const float DimmedAlpha = 0.8f;

    public List<MetaAvailableSkill> AvailableSkills = [];
    public required Button buySKill;

    /// <summary>Explains why nothing can be bought.</summary>
    public required Label notAvaibleText;
    public required RouleteManager manager;
    public required BuyRoll buyRoll;
    public required ArmyButtonSelector buttonSelector;

    /// <summary>Explains the bonuses for the current set, if there are any.</summary>
    public SceneObject legend = null!;

    UserDataAccessService _accessService = null!;

    /// <summary>
    /// Looked up on each use, so it follows a change of the chosen hero. There has to be one.
    /// </summary>
    HeroDataAccessor HeroData => _accessService.progress.getCurrentChoosedHero()!;

    [Inject]
    public void Construct(UserDataAccessService accessService) => _accessService = accessService;

    public void ActiveBuyButton()
    {
        var (isAffordable, isLevellable) = (buyRoll.CheckMoney(), manager.Spawner.CheckLevel());
        var isOpen = isAffordable && isLevellable;
        // Lack of money is named first, even if there is nothing left to learn either. The text is
        // also set when buying is possible, but is hidden then.
        notAvaibleText.Phrase = isAffordable ? Phrase.Of("talents.all-learned") : Phrase.Of("talents.no-money");
        notAvaibleText.Object.SetActive(!isOpen);
        buySKill.Interactable = isOpen;
        buySKill.Object.Require<Image>().Color = Color.White.WithAlpha(isOpen ? 1 : DimmedAlpha);
    }

    /// <summary>Shows what the hero has already learned.</summary>
    public void UpdateTalentView()
    {
        MetaAvailableSkill? first = null;
        foreach (var cell in AvailableSkills)
        {
            var forThisSet = HeroData.tempTalents.getStatValueByName(cell.skillID);
            // A cell stays locked only if both are missing. Level 0 with a set bonus of 5 still
            // unlocks it.
            if (HeroData.hero_stats_upgrades.getTalentLevel(cell.skillID) <= 0 && forThisSet <= 0) continue;
            cell.UpdateTalent(HeroData.talents.getStatValueByName(cell.skillID), forThisSet);
            first ??= cell;
        }
        // Has to follow the loop, in which UpdateTalent sets CountForSet.
        legend.SetActive(AvailableSkills.Exists(static cell => cell.CountForSet > 0));
        // With nothing learned there is no cell to describe or select.
        if (first is null) return;
        first.SetInfo();
        buttonSelector.SelectButton(first.ArmyButton);
    }

    /// <returns>Whether the price was paid.</returns>
    public bool BuySkill() => buyRoll.DecreaseResources();

    public void SetNewSkill(AbilityData skill, RarityConfigData config)
    {
        FindFreeOrDuplicate(skill, config);
        // This may have been the last talent that he could learn.
        ActiveBuyButton();
    }

    protected override void OnFirstRun() => buySKill.onClick.AddListener(() => manager.Object.SetActive(true));
    /// <summary>
    /// Money and levels may have changed while the screen was closed.
    /// </summary>
    protected override void OnEnabled() => ActiveBuyButton();

    void FindFreeOrDuplicate(AbilityData skill, RarityConfigData config)
    {
        // Throws if no cell carries the id of this talent.
        var cell = AvailableSkills.First(cell => cell.skillID == skill.skillID);
        // A permanent bonus of 0 means the talent is new to this cell, even if a set bonus has
        // unlocked it already. A duplicate adds up: 10 and a bonus of 5 give 15.
        if (cell.Count <= 0) cell.SetOccupied(skill, config);
        else cell.SetNewCount(cell.Count + config.bonusValue);
    }
}
