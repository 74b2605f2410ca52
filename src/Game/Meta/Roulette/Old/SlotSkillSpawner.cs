/*
 * Draws talents and rarities for the reels of the older wheel. CreateWinnerSkill asks CreateSkill
 * for a weighted draw limited by CheckLevel, remembers the talent in _abilityDatas and announces
 * it; the other icons come from CreateSkill without the level check. The remembered talents are
 * left out of further weighted draws until RollEnded or disabling clears them, so the exclusion
 * lasts for one roll.
 */
using System.Globalization;

namespace Fenholt.Meta;

/// <summary>Chooses what the older wheel shows.</summary>
public sealed class SlotSkillSpawner : Component
{
    const string LevelRequirement = "user_level";

    public float SkillHeight = 180;
    public RouleteAnimation rouleteAnimation = null!;

    readonly List<AbilityData> _abilityDatas = [];
    UserDataAccessService _accessSevice = null!;
    LoadedConfigs _dataConfigs = null!;

    public bool OnlyCommon { get; set; }
    public event Action<AbilityData, RarityConfigData>? SpawnSkillAction;

    [Inject]
    public void Construct(UserDataAccessService accessSevice, LoadedConfigs dataConfigs) => (_accessSevice, _dataConfigs) = (accessSevice, dataConfigs);

    public AbilityData CreateWinnerSkill(out RarityConfigData rarityConfig)
    {
        var skill = CreateSkill(checkLevel: true, out rarityConfig);
        // The substitute below is not remembered, so it can appear on several reels.
        if (skill is not null) _abilityDatas.Add(skill);
        // If there is nothing left to learn, the reel still needs an icon to stop at.
        else skill = _dataConfigs.Talents.Find(talent => CheckLevel(talent.skillID)) ?? _dataConfigs.Talents[0];
        SpawnSkillAction?.Invoke(skill, rarityConfig);
        return skill;
    }

    /// <returns>Null if no draw has found a talent that the hero may learn.</returns>
    public AbilityData? CreateSkill(bool checkLevel, out RarityConfigData rarityConfig)
    {
        rarityConfig = GetConfig(OnlyCommon);
        if (!checkLevel) return World.Random.Pick(_dataConfigs.Talents);
        // Allows as many draws as there are talents; a draw can hit the same unsuitable talent
        // again, so null does not prove that none is left.
        foreach (var _ in _dataConfigs.Talents)
            if (GetRandomDataWithRatio() is { } skill && CheckLevel(skill.skillID))
                return skill;
        return null;
    }

    public RarityConfigData GetConfig(bool onlyCommon)
    {
        var number = World.Random.Range(1, 100);
        // Falls back to the first entry if no rarity matches, so the table must not be empty.
        return _dataConfigs.Rarity.Find(rarity => onlyCommon ? rarity.rarityType == RarityType.Common : rarity.IsNumberInRange(number))
            ?? _dataConfigs.Rarity[0];
    }

    public AbilityData? GetRandomDataWithRatio()
    {
        // Weights of 0.5 and 0.25 cover 1 to 50 and 51 to 75, and total is 75.
        var table = DropChance.Table(
            _dataConfigs.Talents.Except(_abilityDatas),
            static talent => talent.oddsRatio,
            static (talent, from, to) => new(talent, from, to),
            out var total);
        var number = World.Random.Range(1, total);
        return table.Find(chance => chance.Covers(number))?.abilityData;
    }

    public bool CheckLevel(string skillID)
    {
        var hero = _accessSevice.progress.getCurrentChoosedHero()!;
        var talent = hero.hero_stats_upgrades.getTalentLevel(skillID);
        if (_accessSevice.configs.getStatUpgradeConfigs().First(config => config.id == skillID).getLevelConfig(hero.level) is not { } level)
            return talent < hero.level;
        if (talent == hero.level)
        {
            Log.Error("Hero level equals talent level");
            return false;
        }
        // The hero must be above the required level: for user_level 4, level 5 passes and level 4
        // does not. A level with other requirements but no user_level is refused.
        return level.requirements.TryGetValue(LevelRequirement, out var needed) && int.Parse(needed, CultureInfo.InvariantCulture) < hero.level
            || level.requirements.Count == 0;
    }

    public void ResetAbilityList() => _abilityDatas.Clear();

    protected override void OnEnabled() => rouleteAnimation.RollEnded += ResetAbilityList;

    protected override void OnDisabled()
    {
        ResetAbilityList();
        rouleteAnimation.RollEnded -= ResetAbilityList;
    }
}
