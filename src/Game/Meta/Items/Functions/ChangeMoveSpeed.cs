/*
 * Multiplies the hero's speed and undoes it with the reciprocal: 2 doubles it, then 0.5 halves it
 * again. Undo before Function does nothing.
 */
namespace Fenholt.Meta;

/// <summary>Makes the hero faster or slower.</summary>
public sealed class ChangeMoveSpeed : ItemFunction
{
    public float moveSpeedMultiplier = 2;

    public override void Function(PlayerChangeHandler handler)
    {
        changeHandler = handler;
        handler.ChangeMoveSpeed(moveSpeedMultiplier);
    }

    public override void UndoFunction(PlayerChangeHandler handler) => changeHandler?.ChangeMoveSpeed(1 / moveSpeedMultiplier);
}
