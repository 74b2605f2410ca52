namespace Fenholt.Players;

/// <summary>What the settlement can spare goes to the hero: perks after a won day, talents and gear before the next one.</summary>
partial class Settler
{
    const float CardsAreDealt = 2, ReelsTurn = 3, BoxOpens = 4;
    const int MostAtOnce = 3, CheapestTalent = 20;

    /// <summary>The best first, for somebody who fights with whatever he finds.</summary>
    static readonly string[] s_talents = ["damage_bonus", "max_hp_bonus", "attack_speed", "armor", "regeneration", "crit_chance", "crit_dmg"];

    /// <summary>The price of all that he wants to build and could.</summary>
    int _savesFor;

    int Spare => Coins - _savesFor;

    protected override bool Uses(string supply) => plan.Allows(supply);

    /// <summary>The dearest that he can pay.</summary>
    bool BuyPerk(CardManager cards)
    {
        if (!plan.Allows("perks") || !MayTry("perk", MostAtOnce)) return false;
        Wait(CardsAreDealt);
        if (cards.Spawner.SpawnedCards.Values.Where(card => card.PerkData.GetCost() <= Spare && plan.Allows(card.PerkData.perkID!))
                .MaxBy(static card => card.PerkData.GetCost()) is not { } best)
            return false;
        var (before, perk) = (Coins, best.PerkData.perkID!);
        Click(best.Animation.PickButton);
        Wait(1);
        if (Coins < before) TellBought(perk);
        return true;
    }

    void EquipHero()
    {
        var views = Game.Scene.Find<MetaInterfaceView>()!;
        if (plan.Allows("talents") && Spare >= CheapestTalent) LearnTalents(views.buttons[0]);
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
        Click(tab);
        Wait(Breath);
        for (var most = MostAtOnce; most > 0 && talents.buySKill.Interactable && talents.buyRoll.priceCount <= Spare; most--)
        {
            Click(talents.buySKill);
            Wait(ReelsTurn);
            var best = talents.manager.spawnedTalents.Where(talent => plan.Allows(talent.Talent.skillID!))
                .MinBy(static talent => (uint)Array.IndexOf(s_talents, talent.Talent.skillID));
            if (best is null) return;
            var before = Coins;
            Click(talents.manager.slots.Find(slot => slot.SlotID == best.SlotID)!.SlotButton);
            Wait(ReelsTurn);
            if (Coins == before) return;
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

    /// <summary>Puts on whatever is better than what he wears.</summary>
    void Dress(Button bag)
    {
        Click(bag);
        Wait(1);
        if (Game.Scene.Find<SlotManager>() is not { } things) return;
        foreach (var kind in things.inventorySlotsPanel.invSlots.Where(static slot => slot.Item is EquippableItem { Count: > 0 })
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
