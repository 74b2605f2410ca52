namespace Fenholt.Buildings;

/// <summary>Whoever leaves a day and comes back finds acorns and coins where they lay, and none where he has picked them up.</summary>
public sealed class FallenPickups : Component, IOrderedInitializable
{
    public required Template acorn, coin;

    /// <summary>The floor of the rooms below the strip.</summary>
    public required float depths;

    Container _diCont = null!;
    DayMemory _memory = null!;

    public InitOrder initOrder => InitOrder.Other;

    [Inject]
    void Construct(GlobalInitSystems globalInit, DayMemory memory, Container diCont)
    {
        (_diCont, _memory) = (diCont, memory);
        globalInit.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        Lay(acorn, _memory.Recall("acorns", () => PlacesOf<Acorn>(isBelow: false)), Position.Y);
        Lay(coin, _memory.Recall("coins", () => PlacesOf<Coin>(isBelow: false)), Position.Y);
        if (_memory.Recall("coins below", () => PlacesOf<Coin>(isBelow: true)) is not { } below) return;
        // The hoards down there are as full as on the first visit.
        foreach (var piece in Object.Scene!.FindAll<Coin>())
            if (IsBelow(piece))
                piece.Object.Destroy();
        Lay(coin, below, depths);
    }

    void Lay(Template thing, List<float>? places, float floor)
    {
        foreach (var x in places ?? []) _diCont.Create(thing, new Vector3(x, floor, 0));
    }

    bool IsBelow(Resource thing) => thing.Position.Y < (Position.Y + depths) / 2;

    List<float> PlacesOf<T>(bool isBelow) where T : Resource =>
    [
        .. Object.Scene!.FindAll<T>()
            .Where(thing => !thing.IsPickedUp && IsBelow(thing) == isBelow)
            .Select(static thing => thing.Position.X),
    ];
}
