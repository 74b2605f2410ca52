/*
 * Spends coins on buildings, at most one attempt per call of Buy. Ruins come first, then the
 * plan's entries in order. Pay walks to the building, clicks its button and calls woodcutters to
 * the site. A full pass without an attempt also leaves in _savesFor the sum that Purse holds back
 * from perks and talents.
 */
namespace Fenholt.Players;

partial class Settler
{
    const float ButtonShows = 2;

    bool Buy()
    {
        foreach (var (building, seen) in Eyes.Buildings.OrderBy(static seen => Urgency(seen.Key)))
            if (seen.State == Building.State.Destroyed && IsMissed(building) && Pay<RestoreDestroyedBuildBut>(building, "again"))
                return true;
        var levels = new Dictionary<string, int>();
        // Once one offer is too dear, nothing later in the plan is bought, but the loop goes on to
        // add up the prices.
        var waits = false;
        _savesFor = 0;
        foreach (var id in plan.Buildings)
        {
            // Counts the entries of this id so far. The first "townhall-1" asks for level 2,
            // because level 1 stands from the start, and the second for 3; the first "forge-1"
            // asks for 1.
            var wanted = levels[id] = levels.GetValueOrDefault(id) + 1 + (StandsFromStart(id) && !levels.ContainsKey(id) ? 1 : 0);
            if (!plan.Allows($"{id} {wanted}") || Find(id) is not { } building || building.level >= wanted) continue;
            if (building.state is not (Building.State.Idle or Building.State.NotConstructed)) continue;
            // He saves for the first thing that he cannot afford, unless another building has to come before it.
            if (!waits && (building.level == 0 ? Pay<BuildBut>(building, "1") : Pay<UpgradeBut>(building, $"{building.level + 1}"))) return true;
            if (Offer<ConstructionBut>(building)?.price is not { } price) continue;
            waits |= price.value > Coins;
            _savesFor += price.value;
        }
        return false;
    }

    /// <summary>Whether a ruin is worth its price. A workshop without pigs to teach is not.</summary>
    bool IsMissed(Building ruin) => plan.Buildings.Contains(ruin.buildingID) && (ruin is not ProductionBase || plan.Trades.Any(Wants));

    /// <summary>Walks to the building and clicks the button over it, if he can afford it.</summary>
    bool Pay<T>(Building building, string what) where T : PricedBut
    {
        // False means that nothing was tried and Buy may look further. From here on the result is
        // true even if the purchase fails, because time has passed and the situation may have
        // changed.
        if (Offer<T>(building) is not { price: { } price } button || price.value > Coins || !MayTry($"{building.buildingID} {what}")) return false;
        if (!GoTo(building.Position.X) || !WaitFor(() => button.IsReady, ButtonShows)) return true;
        var before = Coins;
        ClickInWorld(button);
        Wait(Breath);
        // Only a fall in coins counts as bought; a click without effect is not reported.
        if (Coins >= before) return true;
        TellBought($"{building.buildingID} {what}");
        Send(building.Position.X, HandsAtWork, static pig => pig is WoodCutterObject);
        return true;
    }

    /// <summary>
    /// Null if the building shows no window or its window has no such button.
    /// </summary>
    static T? Offer<T>(Building building) where T : PricedBut =>
        building.Require<BuildingInitializer>().buildingActsPanel!.currentWindow?.buttons.OfType<T>().FirstOrDefault();

    Building? Find(string id) => Level.Buildings.FirstOrDefault(building => building.buildingID == id && building.Object.ActiveInHierarchy);

    static bool StandsFromStart(string id) => id is "townhall-1" or "barricade-left-1" or "barricade-right-1";

    void ClickInWorld(Component target)
    {
        // The button hangs in the world, so its position is projected to the screen. Think runs
        // frames between moving the pointer and pressing.
        var at = Game.World.Drawing.Camera!.WorldToScreen(target.Position);
        Game.World.Input.MovePointer(new(at.X, at.Y));
        Think();
        Tap(Key.MouseLeft);
    }
}
