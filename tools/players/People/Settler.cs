namespace Fenholt.Players;

/// <summary>By day he mends, buys and builds as he has planned, by night he is a <see cref="Watchman"/>.</summary>
public abstract class Settler(PlayedGame game, Plan plan) : Watchman(game)
{
    const float PigComes = 4, PigReach = 4, ButtonShows = 2, Breath = 0.4f;
    const int HandsAtWork = 2, MostTries = 2;
    const int HandsInGrove = 4, HourToLeaveGrove = 14;
    const float GroveReaches = 6;

    static readonly float[] s_round = [0, 24, -9, -23];

    readonly Dictionary<string, int> _tries = [];
    Scene? _day;
    int _lookedRound;
    bool _hurries, _hasTakenGift, _isPaidTwice;

    protected Plan Plan => plan;

    /// <summary>Gems bring new pigs between two days.</summary>
    protected virtual bool Hires => true;
    protected virtual bool TakesGifts => true;

    protected override bool IsDisturbed => base.IsDisturbed || IsInDanger || IsNight;

    protected override void Live()
    {
        if (_day != Game.Scene)
        {
            (_day, _lookedRound, _hurries, _hasTakenGift, _isPaidTwice) = (Game.Scene, 0, false, false, false);
            _tries.Clear();
        }
        IsWaiting = false;
        if (IsDisturbed) Guard();
        else if (!Work() && !Hurry())
        {
            IsWaiting = true;
            Think();
        }
    }

    protected override void Answer()
    {
        if (Game.IsIn(SceneNames.Meta) && Game.Scene != _day)
        {
            _day = Game.Scene;
            Wait(1);
            if (Hires) Hire();
        }
        if (Game.IsIn(SceneNames.Meta) && Game.World.Interface.Selection.Now is null)
        {
            // Somebody asked him something on the way, and now he stands before another view than the map.
            if (Game.Scene.Find<SelectOnStart>() is { } start) Click(start);
            else Game.Session.Tap(Key.Escape);
            Wait(Breath);
        }
        if (!Game.IsInLevel || Game.Scene.Find<WinWindows>() is not { } win) base.Answer();
        else if (win.perkRoulette is { windowHolder.ActiveInHierarchy: true } cards) Click(cards.nextBut);
        else if (win.defaultWinWindow is not { windowHolder.ActiveInHierarchy: true } prize) base.Answer();
        else if (prize.raycastBlocking.Active) Wait(Breath);
        else if (!_isPaidTwice)
        {
            _isPaidTwice = true;
            Click(prize.showAd);
            Wait(Breath);
        }
        else Click(prize.nextButton);
    }

    /// <returns>Whether there was anything to do.</returns>
    bool Work() => TakeGift() || Mend() || Buy() || LookRound() || ManTowers() || Teach() || TendGrove() || Dismiss();

    /// <summary>Walks through the settlement once in the morning, to see how it stands.</summary>
    bool LookRound()
    {
        if (_lookedRound == s_round.Length) return false;
        if (GoTo(s_round[_lookedRound])) _lookedRound++;
        return true;
    }

    bool TakeGift()
    {
        if (!TakesGifts || _hasTakenGift || Game.Scene.Find<GiftChest>() is not { } chest) return false;
        if (!GoTo(chest.Position.X)) return true;
        Tap(Key.F);
        for (var patience = 8; patience > 0 && Game.Scene.Find<UpgradesManager>() is { SelectionProccess: true }; patience--)
        {
            Wait(Breath);
            Game.Session.Tap(Key.F);
            if (patience == 8) TellBought("gift");
        }
        _hasTakenGift = !chest.key.Object.Active;
        return MayTry("gift", 4) || (_hasTakenGift = true);
    }

    /// <summary>Sites and damaged buildings wait for hands.</summary>
    bool Mend()
    {
        foreach (var (building, seen) in Eyes.Buildings)
            if (seen is { HasHands: false, State: Building.State.InConstruction or Building.State.InReconstruction or Building.State.Repearing }
                && MayTry($"hands {building.buildingID}"))
                return Send(building.Position.X, HandsAtWork, static pig => pig is WoodCutterObject);
        return false;
    }

    bool Buy()
    {
        foreach (var (building, seen) in Eyes.Buildings)
            if (seen.State == Building.State.Destroyed && plan.Buildings.Contains(building.buildingID) && Pay<RestoreDestroyedBuildBut>(building, "again"))
                return true;
        var levels = new Dictionary<string, int>();
        foreach (var id in plan.Buildings)
        {
            var wanted = levels[id] = levels.GetValueOrDefault(id) + 1 + (StandsFromStart(id) && !levels.ContainsKey(id) ? 1 : 0);
            if (Find(id) is not { } building || building.level >= wanted) continue;
            if (building.state is not (Building.State.Idle or Building.State.NotConstructed)) continue;
            var hasPaid = building.level == 0 ? Pay<BuildBut>(building, "1") : Pay<UpgradeBut>(building, $"{building.level + 1}");
            if (hasPaid) return true;
            // He saves for it, unless it has to wait for something else.
            if (Price(building) is { } price && price > Coins) return false;
        }
        return false;
    }

    /// <summary>Walks to the building and clicks the button over it, if he has the money.</summary>
    bool Pay<T>(Building building, string what) where T : PricedBut
    {
        var panel = building.Require<BuildingInitializer>().buildingActsPanel!;
        if (panel.currentWindow?.buttons.OfType<T>().FirstOrDefault() is not { price: { } price } button
            || price.value > Coins || !MayTry($"{building.buildingID} {what}"))
            return false;
        if (!GoTo(building.Position.X) || !WaitFor(() => button.IsReady, ButtonShows)) return true;
        var before = Coins;
        ClickInWorld(button);
        Wait(Breath);
        if (Coins >= before) return true;
        TellBought($"{building.buildingID} {what}");
        Send(building.Position.X, HandsAtWork, static pig => pig is WoodCutterObject);
        return true;
    }

    static int? Price(Building building) =>
        building.Require<BuildingInitializer>().buildingActsPanel!.currentWindow?.buttons.OfType<ConstructionBut>().FirstOrDefault()?.price?.value;

    bool ManTowers()
    {
        foreach (var (building, seen) in Eyes.Buildings)
            if (building.archerDefencePos is { FreePlaces: > 0 and var places } && seen.State == Building.State.Idle && MayTry($"man {building.buildingID}"))
                return Send(building.Position.X, places, static pig => pig is ArcherObject or CrossBowMan);
        return false;
    }

    /// <summary>One works where the trade is taught, others learn it there as long as there are tools and coins.</summary>
    bool Teach()
    {
        if (Find(plan.Workplace) is not ProductionBase { state: Building.State.Idle, recruitChanger: { } lessons } workplace) return false;
        if (!workplace.HasRecruit) return MayTry("worker") && Send(workplace.Position.X, 1, static pig => pig is WoodCutterObject);
        if (workplace.currentProductToMake is not { CurrentCount: > 0 } || lessons.CoinPrice > Coins || !MayTry("lesson", 8)) return false;
        var before = Coins;
        if (!Send(workplace.Position.X, 1, static pig => pig is WoodCutterObject)) return false;
        if (WaitFor(() => Coins < before, PigComes)) TellBought(lessons.unitType);
        return true;
    }

    /// <summary>Brings the farm workers there, gathers what they shake from the trees, and leads them home before the evening.</summary>
    bool TendGrove()
    {
        if (!plan.TendsGrove || !MayTry("grove", 1) || Game.Scene.Find<AcornTreeFarm>() is not { } grove) return false;
        var x = grove.Position.X;
        if (!Send(x, HandsInGrove, static pig => pig is WorkerObject)) return false;
        for (var side = 1; !IsDisturbed && Level.Day.dayTime.H < HourToLeaveGrove; side = -side) GoTo(x + side * GroveReaches);
        if (!GoTo(x)) return true;
        Tap(Key.W);
        Wait(1);
        return true;
    }

    /// <summary>Whoever still follows him is posted at the wall that fewer hold.</summary>
    bool Dismiss()
    {
        if (!Squad().Any() || !MayTry("dismiss", 3)) return false;
        var left = Eyes.Pigs.Values.Count(static x => x < 0);
        if (!GoTo(2 * left > Eyes.Pigs.Count ? 24 : -23)) return true;
        for (var most = 9; most > 0 && Squad().Any() && !IsDisturbed; most--) Tap(Key.S);
        return true;
    }

    /// <summary>Nothing is left to do before the night.</summary>
    bool Hurry()
    {
        if (_hurries
            || Eyes.Buildings.Values.Any(static seen => seen is { HasHands: true, State: Building.State.InConstruction or Building.State.InReconstruction }))
            return false;
        _hurries = true;
        if (Game.Scene.Find<SkipNightModule>()?.skipDay is { IsActiveAndEnabled: true } hourglass) Click(hourglass);
        return true;
    }

    /// <summary>Calls as many as he needs, goes there with them and sends them to work.</summary>
    bool Send(float place, int count, Func<UnitObject, bool> isMeant)
    {
        for (var calls = 4; calls > 0 && Squad().Count(isMeant) < count; calls--)
        {
            var free = Eyes.Pigs.Where(pig => isMeant(pig.Key) && IsFree(pig.Key)).ToArray();
            if (free.Length == 0) break;
            if (!GoTo(free.MinBy(pig => MathF.Abs(pig.Value - Here)).Value)) return true;
            Tap(Key.W);
            Wait(Breath);
        }
        if (!Squad().Any(isMeant)) return false;
        if (!GoTo(place)) return true;
        for (; count > 0 && Squad().FirstOrDefault(isMeant) is { } next; count--)
        {
            WaitFor(() => MathF.Abs(next.Position.X - place) < PigReach, PigComes);
            if (IsDisturbed) return true;
            Tap(Key.S);
        }
        return true;
    }

    IEnumerable<UnitObject> Squad() =>
        Hero.recruitSystem.BackRecruits.Concat(Hero.recruitSystem.FrontRecruits).OfType<UnitObject>().Where(static pig => pig.Alive());

    static bool IsFree(UnitObject pig) =>
        pig is { Occupied: false, OnBase: false, HasWorkZone: false, IsActiveAndEnabled: true } || pig.Object.Get<UnitObject_Inactive>() is not null;

    /// <summary>Nothing is built without woodcutters; every other bed is for the trade of his plan.</summary>
    void Hire()
    {
        var (army, views) = (Game.Scene.Find<MetaArmyView>(includeInactive: true)!, Game.Scene.Find<MetaInterfaceView>()!);
        var units = Game.User.GetMapData("map-1")!.units;
        Click(views.buttons[^2]);
        Wait(Breath);
        // A lesson keeps him on the map.
        if (!army.IsActiveAndEnabled) return;
        for (var most = 12; most > 0 && units.unitsCount < units.maxUnitsCount; most--)
        {
            var learned = army.variants.Where(
                variant => plan.Trades.Contains(variant.unitID) && !variant.locked).MinBy(variant => units.getCountOfUnitsOfType(variant.unitID))
                ?? army.woodcutter;
            var card = units.getCountOfFreeWoodcutters() < HandsAtWork ? army.woodcutter : learned;
            if (card.UnitData.cost.Find(static cost => cost.type == DataStrings.Resources.gems)!.value > Gems || !Hire(army, card)) break;
            TellBought(card.unitID);
        }
        Click(views.buttons[^1]);
        Wait(Breath);
    }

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
        if (Gems == before) Game.Session.Tap(Key.Escape);
        for (var patience = 10; patience > 0 && !offer.IsDestroyed; patience--) Wait(Breath);
        return Gems < before;
    }

    int Coins => Game.User.resources.tryGetResourceCount(DataStrings.Resources.coins);
    int Gems => Game.User.resources.tryGetResourceCount(DataStrings.Resources.gems);

    Building? Find(string id) => Level.Buildings.FirstOrDefault(building => building.buildingID == id && building.Object.ActiveInHierarchy);

    static bool StandsFromStart(string id) => id is "townhall-1" or "barricade-left-1" or "barricade-right-1";

    /// <summary>Nobody tries the same thing all day.</summary>
    bool MayTry(string what, int most = MostTries) => (_tries[what] = _tries.GetValueOrDefault(what) + 1) <= most;

    void Click(Component target)
    {
        Game.Session.Click(target);
        Think();
    }

    void ClickInWorld(Component target)
    {
        var at = Game.World.Drawing.Camera!.WorldToScreen(target.Position);
        Game.World.Input.MovePointer(new(at.X, at.Y));
        Think();
        Tap(Key.MouseLeft);
    }
}
