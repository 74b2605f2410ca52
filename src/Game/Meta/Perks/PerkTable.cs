using static Fenholt.Data.DataStrings;

namespace Fenholt.Meta;

/// <summary>
/// Three places where perks are sold, from the left. Locked perks stay for a later deal. Everything is saved until the player has continued to the
/// map.
/// </summary>
public sealed class PerkTable
{
    public const int Places = 3;

    const int MostAttempts = 10;

    readonly UserDataAccessService _accessService;
    readonly LoadedConfigs _dataConfigs;
    readonly GameRandom _random;
    readonly PerkLockedStateContainer _kept;
    readonly int _mostPerks;

    /// <param name="mostPerks">The number of perks for which the hero has room.</param>
    public PerkTable(UserDataAccessService accessService, LoadedConfigs dataConfigs, GameRandom random, int mostPerks)
    {
        (_accessService, _dataConfigs, _random, _mostPerks) = (accessService, dataConfigs, random, mostPerks);
        _kept = new(accessService.preferences);
        foreach (var card in _kept.GetAllLockedCards())
        {
            var perk = dataConfigs.Perks.Find(perk => perk.perkID == card.configID);
            var rarity = dataConfigs.Rarity.Find(rarity => rarity.rarityType == card.rarityType);
            if (perk is null || rarity is null || GetAppliedPerks().Contains(card.configID)) _kept.Unlocked(card.index);
            else PerkInfo[card.index] = card with { config = perk, rarity = rarity };
        }
        LayOut(Prices.GetOffer(Roulettes.Perk)?.dealt);
    }

    public event Action? Changed;

    /// <summary>Raised with the place of a perk that the hero has bought.</summary>
    public event Action<int>? Bought;

    /// <summary>The perk in each place, or null.</summary>
    public PerkCardInfo?[] PerkInfo { get; } = new PerkCardInfo?[Places];

    public GameCurrencyDataAccessor? Coins => _accessService.resources.getResource(Resources.coins);

    /// <summary>Whether a deal would bring a new perk.</summary>
    public bool CanDeal => GetAppliedPerks().Count < _mostPerks && PerkInfo.Any(static card => card is not { locked: true }) && GetNewPerks().Count > 0;

    /// <summary>Whether the hero could still get a perk here.</summary>
    public bool HasOffers => GetAppliedPerks().Count < _mostPerks && (PerkInfo.Any(static card => card is not null) || GetNewPerks().Count > 0);

    /// <summary>Whether the player has not finished with the last deal.</summary>
    public bool IsLaid => Prices.GetOffer(Roulettes.Perk) is not null;

    /// <summary>Whether the last deal was free.</summary>
    public bool HasHadFreeDeal
    {
        get => Prices.GetOffer(Roulettes.Perk) is { free_roll_used: true };
        set => Prices.GetOffer(Roulettes.Perk)?.free_roll_used = value;
    }

    UpgradesPriceDataAccessor Prices => _accessService.progress.Prices;

    public HeroDataAccessor Hero => _accessService.progress.getCurrentChoosedHero()!;

    public IReadOnlyList<string> GetAppliedPerks() => Hero.hero_stats_upgrades.appliedPerksIds;

    /// <summary>Whether the player has locked the perk in a place.</summary>
    public bool GetState(int place) => PerkInfo[place] is { locked: true };

    public void Deal()
    {
        // Drawn while the old cards are still on the table, because the player may have paid for new ones.
        var first = GetRandomPerkConfig();
        for (var place = 0; place < Places; place++)
            if (!GetState(place))
                PerkInfo[place] = null;
        for (var place = 0; place < Places; place++)
        {
            if (PerkInfo[place] is not null || (first ?? GetRandomPerkConfig()) is not { } perk) continue;
            first = null;
            PerkInfo[place] = new() { index = place, config = perk, rarity = GetRarityConfig(perk) };
        }
        Remember();
        Changed?.Invoke();
    }

    public void Keep(int place, bool isKept)
    {
        if (PerkInfo[place] is not { } card) return;
        PerkInfo[place] = card with { locked = isKept };
        if (isKept) _kept.SetState(PerkInfo[place]!);
        else _kept.Unlocked(place);
        Changed?.Invoke();
    }

    /// <returns>False if the hero has no room for it or too few coins. Nothing has changed then.</returns>
    public bool Buy(int place)
    {
        if (PerkInfo[place]?.config is not { } perk || GetAppliedPerks().Count >= _mostPerks || !(Coins?.value >= perk.GetCost())) return false;
        if (PerksPicker.Apply(perk, _accessService)) _accessService.resources.tryDecreaseResourceCount(Resources.coins, perk.GetCost());
        _kept.Unlocked(place);
        PerkInfo[place] = null;
        Remember();
        Bought?.Invoke(place);
        Changed?.Invoke();
        return true;
    }

    void Remember()
    {
        Prices.KeepOffer(Roulettes.Perk, PerkInfo.Select(static card => card?.configID ?? ""));
        _accessService.saving.SaveSoon();
    }

    void LayOut(List<string>? dealt)
    {
        for (var place = 0; place < Math.Min(dealt?.Count ?? 0, Places); place++)
            if (PerkInfo[place] is null && GetNewPerks().Find(perk => perk.perkID == dealt![place]) is { } perk)
                PerkInfo[place] = new() { index = place, config = perk, rarity = GetRarityConfig(perk) };
    }

    RarityConfigData? GetRarityConfig(PerkDataConfig perk) => _dataConfigs.Rarity.OfQuality(perk.quality);

    /// <summary>All perks that the hero does not have and that are not on the table.</summary>
    List<PerkDataConfig> GetNewPerks() => _dataConfigs.Perks.FindAll(
        perk => !GetAppliedPerks().Contains(perk.perkID) && !PerkInfo.Any(card => card?.config == perk) && GetRarityConfig(perk) is not null);

    PerkDataConfig? GetRandomPerkConfig()
    {
        var perks = GetNewPerks();
        var table = DropChance.Table(perks, static perk => perk.PerkDataStats["odds_ratio"], static (perk, from, to) => new(perk, from, to), out var total);
        var hit = Find(_random.Range(0, total));
        for (var attempts = MostAttempts; hit is null && attempts > 0; attempts--) hit = Find(_random.Range(0, table.Count));
        return (hit ?? table.Find(static chance => chance.chanceRatio.X <= chance.chanceRatio.Y))?.perkDataConfig;

        DropChance? Find(int number) => table.Find(chance => chance.Covers(number));
    }
}
