namespace Fenholt.Meta;

/// <summary>Draws perks that the hero does not have, and lays their cards on the table.</summary>
public sealed class PerkSpawner : Component
{
    public const int MostCards = 3;

    const float FirstCard = -380, NextCard = 380, Height = 50;
    const float SecondsToLookAround = 0.25f;
    const int MostAttempts = 10;

    public Template skillCardPrefab = null!;
    public float cardSpawnDuration = 0.05f;
    public UIRect spawnParent = null!;
    public ScrollToElement scrollToElement = null!;
    public AudioSource? audioSource;
    public SoundProvider? spawnClip;

    List<PerkDataConfig> _perksNoDuplicate = [];
    Container _container = null!;
    UserDataAccessService _accessService = null!;
    LoadedConfigs _dataConfigs = null!;

    /// <summary>By their places from the left.</summary>
    public Dictionary<int, PerkCard> SpawnedCards { get; } = [];

    [Inject]
    public void Construct(UserDataAccessService accessService, Container container, LoadedConfigs dataConfigs) =>
        (_accessService, _container, _dataConfigs) = (accessService, container, dataConfigs);

    public IReadOnlyList<string> GetAppliedPerks() => _accessService.progress.getCurrentChoosedHero()!.hero_stats_upgrades.appliedPerksIds;
    public bool MaxPerks() => GetAppliedPerks().Count >= _dataConfigs.perks.Count;

    /// <summary>Whether a roll would deal any card.</summary>
    public bool CanDeal()
    {
        var kept = SpawnedCards.Values.Where(static card => card.LockState.Locked).Select(static card => card.PerkData).ToArray();
        var applied = GetAppliedPerks();
        return kept.Length < MostCards && _dataConfigs.perks.Exists(perk => !applied.Contains(perk.perkID) && !kept.Contains(perk));
    }

    public IEnumerator<Wait> CreateNewCards(CardManager manager, bool ignoresTimeScale, Action callback)
    {
        callback();
        var applied = GetAppliedPerks();
        _perksNoDuplicate = _dataConfigs.perks.FindAll(perk => !applied.Contains(perk.perkID) && GetRarityConfig(perk) is not null);
        var count = Math.Clamp(_perksNoDuplicate.Count, 1, MostCards);
        for (var i = 0; i < count; i++)
        {
            if (SpawnedCards.ContainsKey(i) || GetRandomPerkConfig() is not { } perk) continue;
            var rarity = GetRarityConfig(perk)!;
            audioSource?.PlayOneShot(spawnClip);
            var card = new PerkCardInfo { index = i, positionX = FirstCard + i * NextCard, config = perk, rarity = rarity, callback = manager.TellPicked };
            manager.Locked.SetPerkInfo(i, card);
            CreateCard(card, manager, ignoresTimeScale);
            yield return DealingTime.Pause(cardSpawnDuration, ignoresTimeScale);
        }
        yield return DealingTime.Pause(SecondsToLookAround, ignoresTimeScale);
    }

    /// <summary>For a card that was kept: it comes face up.</summary>
    public void CreateCard(PerkCardInfo cardInfo, CardManager manager) => CreateCard(cardInfo, manager, ignoresTimeScale: true);

    void CreateCard(PerkCardInfo info, CardManager manager, bool ignoresTimeScale)
    {
        var card = _container.Create(skillCardPrefab, parent: spawnParent.Transform).Require<PerkCard>();
        card.Object.Require<UIRect>().AnchoredPosition = new(info.positionX, Height);
        card.InitCard(info.index, info.config!, info.rarity!, manager, scrollToElement, info.callback, ignoresTimeScale);
        SpawnedCards[info.index] = card;
    }

    /// <returns>None when all that is left lies on the table.</returns>
    public PerkDataConfig? GetRandomPerkConfig()
    {
        _perksNoDuplicate.RemoveAll(perk => SpawnedCards.Values.Any(card => card.PerkData == perk));
        var drawn = GetRandomPerkDataForOddRatio();
        if (drawn is not null) _perksNoDuplicate.Remove(drawn);
        return drawn;
    }

    PerkDataConfig? GetRandomPerkDataForOddRatio()
    {
        var table = DropChance.Table(
            _perksNoDuplicate,
            static perk => perk.PerkDataStats["odds_ratio"],
            static (perk, from, to) => new(perk, from, to),
            out var total);
        var hit = Find(World.Random.Range(0, total));
        for (var attempts = MostAttempts; hit is null && attempts > 0; attempts--) hit = Find(World.Random.Range(0, table.Count));
        return (hit ?? table.Find(static chance => chance.chanceRatio.X <= chance.chanceRatio.Y))?.perkDataConfig;

        DropChance? Find(int number) => table.Find(chance => chance.Covers(number));
    }

    public RarityConfigData? GetRarityConfig(PerkDataConfig perkData) => _dataConfigs.rarityConfigs.OfQuality(perkData.quality);

    public void RemoveSelectedPerk(PerkCard card)
    {
        foreach (var (index, other) in SpawnedCards.ToArray())
            if (other == card)
                SpawnedCards.Remove(index);
    }
}
