namespace Fenholt.Buildings;

/// <summary>Whoever leaves a day and comes back finds acorns and coins where they lay, and none where he has picked them up.</summary>
public sealed class FallenPickups : Component, IOrderedInitializable, IHears<SaveStateEvent>
{
    public required Template acorn, coin;

    /// <summary>The floor of the rooms below the strip.</summary>
    public required float depths;

    Container _diCont = null!;
    SetTryProgressData? _today;

    public InitOrder initOrder => InitOrder.Other;

    [Inject]
    void Construct(GlobalInitSystems globalInit, GameEventBus eventBus, Container diCont)
    {
        _diCont = diCont;
        globalInit.order.AddToInitOrder(this);
        eventBus.Register(this);
    }

    public void PerformInit(LevelStart start)
    {
        _today = start.Set.progress.curren_set_try;
        Lay(acorn, _today?.fallen_acorns, Position.Y);
        if (_today?.coins_below is null) return;
        // The hoards down there are as full as on the first visit.
        foreach (var piece in Object.Scene!.FindAll<Coin>()) piece.Object.Destroy();
        Lay(coin, _today.fallen_coins, Position.Y);
        Lay(coin, _today.coins_below, depths);
    }

    public void OnEvent(SaveStateEvent message)
    {
        if (_today is null) return;
        _today.fallen_acorns = PlacesOf<Acorn>(isBelow: false);
        _today.fallen_coins = PlacesOf<Coin>(isBelow: false);
        _today.coins_below = PlacesOf<Coin>(isBelow: true);
    }

    void Lay(Template thing, List<float>? places, float floor)
    {
        foreach (var x in places ?? []) _diCont.Create(thing, new Vector3(x, floor, 0));
    }

    List<float> PlacesOf<T>(bool isBelow) where T : Resource =>
    [
        .. Object.Scene!.FindAll<T>()
            .Where(thing => !thing.IsPickedUp && thing.Position.Y < (Position.Y + depths) / 2 == isBelow)
            .Select(static thing => thing.Position.X),
    ];
}
