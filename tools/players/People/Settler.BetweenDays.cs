/*
 * Handles the windows and scenes between two days. Answer does the hiring and equipping once per
 * Meta scene, then restores a usable view, and at last deals with the windows of a won day or
 * leaves the rest to the base class. Hire buys units in the army view one at a time and trusts
 * only a fall in Gems as proof of a purchase.
 */
namespace Fenholt.Players;

partial class Settler
{
    protected override void Answer()
    {
        // Comparing the scene object lets the daily spending run once, though Answer is called
        // many times in the same scene.
        if (Game.IsIn(SceneNames.Meta) && Game.Scene != _day)
        {
            _day = Game.Scene;
            Wait(1);
            if (Hires)
            {
                Hire();
                EquipHero();
            }
        }
        // The base answer presses Enter on the selected button, so something has to be selected
        // first.
        if (Game.IsIn(SceneNames.Meta) && Game.World.Interface.Selection.Now is null)
        {
            // A question on the way has left another view open than the map.
            if (Game.Scene.Find<SelectOnStart>() is { } start) Click(start);
            else Game.Session.Tap(Key.Escape);
            Wait(Breath);
        }
        // A message has interrupted him in another view.
        if (Game.IsIn(SceneNames.Meta) && Game.Scene.Find<MetaInterfaceView>() is { } views
            && Array.Exists([.. views.buttons], static tab => tab.IsSelected) && Game.Scene.Find<SelectOnStart>() is null)
        {
            Click(views.buttons[^1]);
            Wait(Breath);
        }
        // Perk cards are checked before the talent wheel, and both before the prize window.
        if (!Game.IsInLevel || Game.Scene.Find<WinWindows>() is not { } win) base.Answer();
        else if (win.perkRoulette is { windowHolder.ActiveInHierarchy: true } cards)
        {
            // After BuyPerk returns true the cards are left as they are, so a later Answer can
            // choose again; false moves on.
            if (!Hires || !BuyPerk(cards.roulette)) Click(cards.nextBut);
        }
        else if (Hires && win.tempTalentRoulette is { windowHolder.ActiveInHierarchy: true } wheel) Learn(wheel.roulette);
        else if (win.defaultWinWindow is not { windowHolder.ActiveInHierarchy: true } prize) base.Answer();
        else if (prize.raycastBlocking.Active) Wait(Breath);
        else Click(prize.showAd.IsActiveAndEnabled ? prize.showAd : prize.nextButton);
    }

    /// <summary>Hires woodcutters until there are enough to build, then the trades of his plan.</summary>
    void Hire()
    {
        var (army, views) = (Game.Scene.Find<MetaArmyView>(includeInactive: true)!, Game.Scene.Find<MetaInterfaceView>()!);
        Click(views.buttons[^2]);
        Wait(Breath);
        // A lesson may keep the map open.
        if (!army.IsActiveAndEnabled) return;
        for (var most = 12; most > 0 && !HasNoBed; most--)
        {
            // Example for Wants: with trades shield_bearer and three archers, and 10 beds, 2 are
            // kept for woodcutters, so archers are wanted below 3 / 4 * 8 = 6.
            var learned = army.variants.Where(card => Wants(card.unitID) && !card.locked).MinBy(Share);
            if (learned is null && Village.getCountOfFreeWoodcutters() >= HandsAtWork) break;
            // Missing woodcutters come before any trade, since building needs HandsAtWork of them.
            var card = learned is null || Village.getCountOfFreeWoodcutters() < HandsAtWork ? army.woodcutter : learned;
            if (card.UnitData.cost.Find(static cost => cost.type == DataStrings.Resources.gems)!.value > Gems || !Hire(army, card)) break;
            TellBought(card.unitID);
        }
        Click(views.buttons[^1]);
        Wait(Breath);

        // The lowest value is hired next: 3 archers listed three times give 1, so a shield_bearer
        // listed once comes first while there are none.
        float Share(ArmyVariant card) => (float)Village.getCountOfUnitsOfType(card.unitID) / plan.Trades.Count(trade => trade == card.unitID);
    }

    /// <summary>Whether the trade has fewer pigs than its share of all beds.</summary>
    bool Wants(string trade) => plan.Trades.Count(other => other == trade) is > 0 and var share
        && Village.getCountOfUnitsOfType(trade) < MathF.Ceiling((float)share / plan.Trades.Length * (Village.maxUnitsCount - HandsAtWork));

    UnitsOnMapManageInstruments Village => Game.User.GetMapData("map-1")!.units;
    bool HasNoBed => Village.unitsCount >= Village.maxUnitsCount;

    bool Hire(MetaArmyView army, ArmyVariant card)
    {
        var before = Gems;
        Click(card.button);
        Wait(Breath);
        Click(army.buyButton);
        Wait(1);
        if (army.currentBuyModal is not { IsDestroyed: false } offer) return false;
        Click(offer.buyGems);
        Wait(1);
        // Unchanged gems mean that nothing was bought, so Escape dismisses the offer. The loop
        // then gives it up to ten breaths to disappear.
        if (Gems == before) Game.Session.Tap(Key.Escape);
        for (var patience = 10; patience > 0 && !offer.IsDestroyed; patience--) Wait(Breath);
        return Gems < before;
    }
}
