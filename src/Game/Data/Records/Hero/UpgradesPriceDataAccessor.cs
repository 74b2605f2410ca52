/*
 * Gives access to the roll and reroll prices of three roulettes and to the offers they have dealt.
 * The constructor fills in missing price records, so the price methods can rely on them. Those
 * methods go through Price, which finds the roulette by id and then picks one of its two prices.
 * Offers are kept apart from prices, in a dictionary that is created with the first offer.
 */
using static Fenholt.Data.DataStrings;

namespace Fenholt.Data;

public enum RollType { Roll, ReRoll }

/// <summary>The price of the next roll of each roulette, and the offer of the last one.</summary>
public sealed class UpgradesPriceDataAccessor : DataAccessor<UpgradesPriceData>
{
    public UpgradesPriceDataAccessor(UpgradesPriceData data, string userID, FirestoreDataPosition dataPos) : base(data, userID, dataPos)
    {
        // The cloud stores only one of the three records, so the others may be missing.
        data.continious_buffs_roulette = Complete(data.continious_buffs_roulette);
        data.temp_buffs_roulette = Complete(data.temp_buffs_roulette);
        data.perk_roulette = Complete(data.perk_roulette);
    }

    public RoulettesData ContiniousBuffsRoulette
    {
        get => _data.continious_buffs_roulette!;
        set => Set(ref _data.continious_buffs_roulette, value);
    }

    public RoulettesData TempBuffsRoulette { get => _data.temp_buffs_roulette!; set => Set(ref _data.temp_buffs_roulette, value); }
    public RoulettesData PerkRoulette { get => _data.perk_roulette!; set => Set(ref _data.perk_roulette, value); }

    /// <summary>
    /// An unknown id gives null here, which Price turns into an exception.
    /// </summary>
    public RoulettesData? GetType(string id) => id switch
    {
        Roulettes.Continious => ContiniousBuffsRoulette,
        Roulettes.Temps => TempBuffsRoulette,
        Roulettes.Perk => PerkRoulette,
        _ => null,
    };

    public int GetCurrentPrice(string id, RollType type) => Price(id, type).resource_count;

    /// <summary>Sets the first price, unless there is one already.</summary>
    public void InitRoulete(string id, RollType type, int count, string resName)
    {
        var price = Price(id, type);
        // A count of 0 stands for "not set", so a price that was reset to 0 is filled in again.
        if (price.resource_count != 0) return;
        price.resource_name = resName;
        price.resource_count = count;
    }

    /// <summary>
    /// Changes the count alone; the resource name stays as it was.
    /// </summary>
    public void ResetRoulete(string id, RollType type, int defCount) => Price(id, type).resource_count = defCount;

    public void IncreasePriceByPercent(string id, RollType type, int percent, out int newPrice)
    {
        var price = Price(id, type);
        // The division drops the fraction: 15 raised by 10 percent becomes 16, as 150 / 100 gives
        // 1. The product is computed as long because a large price times the percent could
        // overflow int.
        newPrice = price.resource_count += (int)((long)percent * price.resource_count / 100);
    }

    /// <summary>Null if the player has made his choice or has never rolled.</summary>
    public RouletteOfferData? GetOffer(string id) => _data.offers?.GetValueOrDefault(id);

    public void KeepOffer(string id, IEnumerable<string> dealt)
    {
        _data.offers ??= [];
        // An existing entry is reused, so its free_roll_used carries over to the new deal. After
        // DropOffer the entry is new and the flag starts as false.
        if (!_data.offers.TryGetValue(id, out var offer)) _data.offers[id] = offer = new();
        offer.dealt = [.. dealt];
    }

    public void DropOffer(string id) => _data.offers?.Remove(id);

    RouleteRollData Price(string id, RollType type) =>
        (type == RollType.Roll ? GetType(id)?.rollPrice : GetType(id)?.rerollPrice)
        ?? throw new NullReferenceException("priceMember is null");

    /// <summary>
    /// Creates only the parts that are null, so saved prices are kept.
    /// </summary>
    static RoulettesData Complete(RoulettesData? prices)
    {
        prices ??= new();
        prices.rollPrice ??= new();
        prices.rerollPrice ??= new();
        return prices;
    }
}
