/*
 * Turns the press of a slot button into a learned talent. Choose settles everything in the
 * progress first and then starts the animation, which gets SelectSkill as its callback to report
 * the talent and close the window. Closing the window early therefore does not take the talent
 * away.
 */
namespace Fenholt.Meta;

public sealed partial class RouleteManager
{
    public void SelectSkill(SpawnedTalent talent)
    {
        OnSkillSelected?.Invoke(talent);
        if (basicTalent) heroManager?.SetNewSkill(talent.Talent, talent.Rarity);
        Object.SetActive(false);
    }

    public void ApplyBasicTalent(AbilityData skill)
    {
        var (talents, config) = (Hero.hero_stats_upgrades, _statsUpgradeData.First(config => config.id == skill.skillID));
        // A talent at level 2 gets level 3 together with the config of level 3.
        var level = talents.getTalentLevel(skill.skillID) + 1;
        talents.setTalentLevel(skill.skillID, level, config.getLevelConfig(level));
    }

    public void ApplyTempTalent(AbilityData skill, RarityConfigData config)
    {
        if (_accessSevice.configs.getTempStatUpgradeConfigs().FirstOrDefault(talent => talent.id == skill.skillID) is not { } talent)
            Log.Error("temp_talent id is incorrect. Talent not found");
        else if (!talent.qualities.TryGetValue(config.quality, out var quality))
            Log.Error("temp_talent quality id is incorrect. Talent quality not found");
        else
            _accessSevice.progress.getSetProgressStateModule(_accessSevice.progress.current_active_map, _accessSevice.progress.current_active_set)
                ?.applyTempTalent(quality, config.quality, skill.skillID);
    }

    void Choose(RouleteSlot slot)
    {
        if (spawnedTalents.Find(talent => talent.SlotID == slot.SlotID) is not { } talent) return;
        // Must come before any change, so that a failed purchase leaves the offer open. Without a
        // heroManager the comparison yields false and the choice goes on.
        if (basicTalent && heroManager?.BuySkill() == false) return;
        // Locks the slots against a second choice and makes AwaitLanding stop.
        Turn(Wheel.Chosen);
        _accessSevice.progress.Prices.DropOffer(Id);
        buyRoll?.Reset();
        if (basicTalent) ApplyBasicTalent(talent.Talent);
        else ApplyTempTalent(talent.Talent, talent.Rarity);
        OnTalentTaken?.Invoke();
        anim.SelectSkill(slot, () => SelectSkill(talent));
    }
}
