namespace Fenholt.Meta;

/// <summary>Puts the torch into the hero's hand.</summary>
public sealed class EquipTorchFunction : ItemFunction
{
    public override void Function(PlayerChangeHandler handler)
    {
        changeHandler = handler;
        handler.EquipTorch(true);
    }

    public override void UndoFunction(PlayerChangeHandler handler) => changeHandler?.EquipTorch(false);
}
