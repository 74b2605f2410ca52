/*
 * Copies balance numbers from the user's configs into the perks and talents listed on this
 * component. Initialize does both once and reports success even if some ids do not match, as those
 * are only logged. Construct must have run before, because both steps read the configs through the
 * access service.
 */
namespace Fenholt.Data;

/// <summary>The perks, talents and rarities of the game, filled with the numbers of the balance configs.</summary>
public sealed class LoadedConfigs : Component, IInitializable
{
    UserDataAccessService _accessService = null!;

    public bool criticalService { get; init; }
    public List<PerkDataConfig> Perks { get; init; } = [];
    public List<AbilityData> Talents { get; init; } = [];
    public List<RarityConfigData> Rarity { get; init; } = [];

    [Inject]
    public void Construct(UserDataAccessService accessService) => _accessService = accessService;

    public Task<OperationEndStatus> Initialize()
    {
        FillPerkDatas();
        FillTalentsData();
        return Task.FromResult(OperationEndStatus.Success);
    }

    public void FillPerkDatas()
    {
        var configs = _accessService.configs.getPerksDict();
        foreach (var perk in Perks.Where(static perk => perk.perkID is not null))
        {
            // A perk without a config keeps its present values, and the loop goes on.
            if (configs.TryGetValue(perk.perkID!, out var config)) perk.SetPerkStats(config);
            else Log.Error("Perk id is incorrect. Perk not found");
        }
    }

    public void FillTalentsData()
    {
        foreach (var config in _accessService.configs.getStatUpgradeConfigs())
        {
            // Goes from config to talent, the reverse of the perks, so a talent without a config
            // is left unchanged and not reported.
            if (Talents.Find(talent => talent.skillID == config.id) is { } talent) talent.oddsRatio = config.odds_ratio;
            else Log.Warning($"No talent shows the config \"{config.id}\"");
        }
    }
}
