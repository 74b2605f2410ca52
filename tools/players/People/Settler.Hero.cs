namespace Fenholt.Players;

/// <summary>Spends on the hero what no building needs, and a small part of the coins once a day even then.</summary>
partial class Settler
{
    const float CardsAreDealt = 2, ReelsTurn = 3, BoxOpens = 4;
    const int MostAtOnce = 3;

    /// <summary>The fraction of his coins that he spends on one perk or talent a day while he saves for a building.</summary>
    const float ShareForTreat = 1 / 6f;

    /// <summary>How much one percent of each stat helps in a fight. Damage of the weapon's own type counts 1.</summary>
    static readonly Dictionary<string, float> s_stats = new()
    {
        ["damage_bonus"] = 1, ["attack_speed"] = 1, ["max_hp_bonus"] = 0.5f, ["regeneration"] = 0.15f, ["crit_chance"] = 0.4f, ["armor"] = 0.2f,
        ["crit_dmg"] = 0.1f, ["xp_gain_bonus"] = 0.1f,
    };

    /// <summary>The total price of what he wants to build and may build now.</summary>
    int _savesFor;
    bool _hasTreat;

    int Purse => Math.Max(Coins - _savesFor, _hasTreat ? 0 : (int)(ShareForTreat * Coins));

    protected override bool Uses(string supply) => plan.Allows(supply);

    /// <summary>Buys the most useful perk that he can afford.</summary>
    /// <returns>False: he is done with the cards.</returns>
    bool BuyPerk(CardManager cards)
    {
        if (!plan.Allows("perks") || !MayTry("perk", MostAtOnce)) return false;
        Wait(CardsAreDealt);
        if (cards.Spawner.SpawnedCards.OfType<PerkCard>().Where(card => card.PerkData.GetCost() <= Purse && plan.Allows(card.PerkData.perkID!))
                .MaxBy(card => card.PerkData.ShownStats.Sum(shown => shown.Bonus * Use(shown.Stat))) is not { } best)
            return false;
        var (before, perk) = (Coins, best.PerkData.perkID!);
        Click(best.Animation.PickButton);
        Wait(1);
        if (Coins == before) return true;
        _hasTreat = true;
        TellBought(perk);
        return true;
    }

    /// <summary>Takes the best of three talents after a won day, or the least useful one if the plan excludes talents.</summary>
    void Learn(RouleteManager wheel)
    {
        Wait(ReelsTurn);
        if (wheel.spawnedTalents.Count == 0) return;
        var best = plan.Allows("talents") ? wheel.spawnedTalents.MaxBy(Use)! : wheel.spawnedTalents.MinBy(Use)!;
        Click(wheel.slots.Find(slot => slot.SlotID == best.SlotID)!.SlotButton);
        Wait(1);
    }

    float Use(SpawnedTalent talent) => plan.Allows(talent.Talent.skillID) ? talent.Rarity.bonusValue * Use(talent.Talent.skillID) : 0;

    float Use(string stat) =>
        stat.Equals($"{Hero.stats.damage_type}DMG", StringComparison.OrdinalIgnoreCase) ? 1 : s_stats.GetValueOrDefault(stat);

    void EquipHero()
    {
        var views = Game.Scene.Find<MetaInterfaceView>()!;
        if (plan.Allows("talents")) LearnTalents(views.buttons[0]);
        if (plan.Allows("gear") && HasNoBed)
        {
            BuyBoxes(views.buttons[2]);
            Dress(views.buttons[1]);
        }
        Click(views.buttons[^1]);
        Wait(Breath);
    }

    void LearnTalents(Button tab)
    {
        var talents = Game.Scene.Find<MetaHeroTalentsManager>(includeInactive: true)!;
        if (talents.buyRoll.priceCount > Purse) return;
        Click(tab);
        Wait(Breath);
        for (var most = MostAtOnce; most > 0 && talents.buySKill.Interactable && talents.buyRoll.priceCount <= Purse; most--)
        {
            Click(talents.buySKill);
            Wait(ReelsTurn);
            if (talents.manager.spawnedTalents.MaxBy(Use) is not { } best) return;
            var before = Coins;
            Click(talents.manager.slots.Find(slot => slot.SlotID == best.SlotID)!.SlotButton);
            Wait(ReelsTurn);
            if (Coins == before) return;
            _hasTreat = true;
            TellBought(best.Talent.skillID);
        }
    }

    void BuyBoxes(Button market)
    {
        var box = Game.Scene.Find<ShopBoxItem>(includeInactive: true)!;
        for (var most = MostAtOnce; most > 0 && box.Price <= Gems; most--)
        {
            Click(market);
            Wait(1);
            var before = Gems;
            Click(box._gemsButton);
            Wait(BoxOpens);
            Game.Session.Tap(Key.Escape);
            Wait(1);
            if (Gems == before) break;
            TellBought("box");
        }
    }

    /// <summary>Puts on the best equipment that he owns.</summary>
    void Dress(Button bag)
    {
        Click(bag);
        Wait(1);
        if (Game.Scene.Find<SlotManager>() is not { } things) return;
        foreach (var kind in things.inventorySlotsPanel.inventorySlots.Where(static slot => slot.Item is EquippableItem { Count: > 0 })
            .GroupBy(static slot => ((EquippableItem)slot.Item!).equipType).ToArray())
        {
            var best = kind.MaxBy(Worth)!;
            if (things.IsWorn(best.Item!)) continue;
            Click(best);
            Wait(1);
            Game.Session.Tap(Key.Enter);
            Wait(1);
            if (things.IsWorn(best.Item!)) TellBought($"wears {best.Item!.itemID}");
        }
    }

    float Worth(Slot slot) => Game.User.configs.getItemConfigData(slot.Item!.itemID)?.data switch
    {
        WeaponItemDataConfig { combat_params: { } weapon } => weapon.damage / weapon.attack_speed,
        ArmourItemDataConfig { armor: { } armour } => armour.value,
        _ => 0,
    };
}
