namespace Fenholt.Meta;

/// <summary>Can be used beside a flamethrower whose tank is not full. The hero's <see cref="FuelRefiller"/> does the refilling when the item is used.</summary>
public sealed class RefillTank : ItemFunction
{
    public override bool IsOfUse(PlayerChangeHandler handler) => handler.Object.GetBelow<FuelRefiller>()?.FindTank() is not null;
    public override void Function(PlayerChangeHandler handler) { }

    /// <summary>Does nothing, because fuel cannot be taken back.</summary>
    public override void UndoFunction(PlayerChangeHandler handler) { }
}
