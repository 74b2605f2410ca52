namespace Fenholt.Players;

partial class Settler
{
    const float PigComes = 4, PigReach = 4;
    const int CallsForHands = 6, HandsAtWork = 2;

    /// <summary>Sends woodcutters to building sites and damaged buildings.</summary>
    bool Mend()
    {
        // Woodcutters that build are not free until their site is done.
        if (!Free(static pig => pig is WoodCutterObject).Any() && !Squad().Any(static pig => pig is WoodCutterObject)) return false;
        foreach (var (building, seen) in Eyes.Buildings.OrderBy(static seen => Urgency(seen.Key)))
            if (!seen.HasHands && (seen.IsSite || seen.State == Building.State.Repearing) && MayTry($"hands {building.buildingID}", CallsForHands))
                return Send(building.Position.X, HandsAtWork, static pig => pig is WoodCutterObject);
        return false;
    }

    /// <summary>Walls come first, then buildings with archers.</summary>
    static int Urgency(Building building) => building is BuildingBarricade ? 0 : building.archerDefencePos is null ? 2 : 1;

    bool ManTowers()
    {
        foreach (var (building, seen) in Eyes.Buildings)
            if (building.archerDefencePos is { FreePlaces: > 0 and var places } && seen.State == Building.State.Idle && MayTry($"man {building.buildingID}"))
                return Send(building.Position.X, places, static pig => pig is ArcherObject or CrossBowMan);
        return false;
    }

    /// <summary>Sends one woodcutter to work in the plan's workshop, and others to learn the trade there while tools and coins last.</summary>
    bool Teach()
    {
        if (Find(plan.Workplace) is not ProductionBase { state: Building.State.Idle, RecruitChanger: { } lessons } workplace) return false;
        if (!workplace.HasRecruit) return MayTry("worker") && Send(workplace.Position.X, 1, static pig => pig is WoodCutterObject);
        if (workplace.currentProductToMake is not { CurrentCount: > 0 } || lessons.CoinPrice > Coins || !Wants(lessons.unitType)) return false;
        if (!MayTry("lesson", 8)) return false;
        var before = Coins;
        if (!Send(workplace.Position.X, 1, static pig => pig is WoodCutterObject)) return false;
        if (WaitFor(() => Coins < before, PigComes)) TellBought(lessons.unitType);
        return true;
    }

    /// <summary>Calls newcomers away from the fire and posts followers at the walls.</summary>
    bool PostGuards() => FetchNewcomers() || Dismiss();

    bool FetchNewcomers()
    {
        if (Eyes.Pigs.FirstOrDefault(static seen => IsNewcomer(seen.Key)) is not { Key: not null } newcomer || !MayTry("newcomer", 6)) return false;
        if (!GoTo(newcomer.Value)) return true;
        for (var calls = 2; calls > 0; calls--)
        {
            Tap(Key.W);
            Wait(Breath);
        }
        return true;
    }

    /// <summary>Posts the followers at the wall with fewer pigs.</summary>
    bool Dismiss()
    {
        if (!Squad().Any() || !MayTry("dismiss", 3)) return false;
        var left = Eyes.Pigs.Values.Count(static x => x < 0);
        if (!GoTo(Post(2 * left > Eyes.Pigs.Count ? 1 : -1))) return true;
        for (var most = 9; most > 0 && Squad().Any() && !IsDisturbed; most--) Tap(Key.S);
        return true;
    }

    /// <summary>Gathers pigs of one kind, walks to the place with them and sends them to work.</summary>
    /// <returns>False: there was no such pig.</returns>
    bool Send(float place, int count, Func<UnitObject, bool> isMeant)
    {
        for (var calls = 4; calls > 0 && Squad().Count(isMeant) < count; calls--)
        {
            var free = Free(isMeant).ToArray();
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

    IEnumerable<KeyValuePair<UnitObject, float>> Free(Func<UnitObject, bool> isMeant) => Eyes.Pigs.Where(pig => isMeant(pig.Key) && IsFree(pig.Key));

    IEnumerable<UnitObject> Squad() =>
        Hero.recruitSystem.BackRecruits.Concat(Hero.recruitSystem.FrontRecruits).OfType<UnitObject>().Where(static pig => pig.Alive());

    /// <summary>Whether the pig would follow a call without leaving its work. Guards and newcomers would.</summary>
    static bool IsFree(UnitObject pig) =>
        pig is { Occupied: false, OnBase: false, IsActiveAndEnabled: true } and ({ HasWorkZone: false } or { OrderedToStay: true }) || IsNewcomer(pig);

    static bool IsNewcomer(UnitObject pig) => pig.Object.Get<UnitObject_Inactive>() is not null;
}
