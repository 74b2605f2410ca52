namespace Fenholt.Meta;

/// <summary>Of use beside a flamethrower who has room for fuel. The hero's <see cref="FuelRefiller"/> hears of the can by itself.</summary>
public sealed class RefillTank : ItemFunction
{
    public override bool IsOfUse(PlayerChangeHandler handler) => handler.Object.GetBelow<FuelRefiller>()?.FindTank() is not null;
    public override void Function(PlayerChangeHandler handler) { }

    /// <summary>What is filled in is filled in.</summary>
    public override void UndoFunction(PlayerChangeHandler handler) { }
}
