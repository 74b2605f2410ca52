/*
 * Switches the torch on and off through the handler; undo uses the one that Function stored, if
 * any.
 */
namespace Fenholt.Meta;

/// <summary>Lets the hero hold his torch.</summary>
public sealed class EquipTorchFunction : ItemFunction
{
    public override void Function(PlayerChangeHandler handler)
    {
        changeHandler = handler;
        handler.EquipTorch(true);
    }

    public override void UndoFunction(PlayerChangeHandler handler) => changeHandler?.EquipTorch(false);
}
