/*
 * Creates one acorn for each X saved in the current try, and replaces that list with the acorns in
 * the scene at each save event. Only X is kept, so the height comes from this object.
 */
namespace Fenholt.Buildings;

/// <summary>Whoever leaves a day and comes back finds the acorns where they lay.</summary>
public sealed class FallenAcorns : Component, IOrderedInitializable, IHears<SaveStateEvent>
{
    public required Template acorn;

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
        foreach (var x in _today?.fallen_acorns ?? []) _diCont.Create(acorn, new Vector3(x, Position.Y, 0));
    }

    /// <summary>
    /// Without a current try, or before PerformInit, _today is null and nothing is collected or
    /// written.
    /// </summary>
    public void OnEvent(SaveStateEvent message) => _today?.fallen_acorns = [.. Object.Scene!.FindAll<Acorn>().Select(static acorn => acorn.Position.X)];
}
