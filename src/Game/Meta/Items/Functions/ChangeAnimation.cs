/*
 * Swaps the clip named clipName through the handler when the item's effects are applied. Undoing
 * it resets that clip and also every other clip the handler has replaced.
 */
namespace Fenholt.Meta;

/// <summary>Changes one of the hero's animations.</summary>
public sealed class ChangeAnimation : ItemFunction
{
    public string clipName = "Player_Walk";
    public required Clip clip;

    public override void Function(PlayerChangeHandler handler)
    {
        changeHandler = handler;
        if (handler is null) Log.Error("can't find PlayerChangeHandler");
        else handler.ChangeAnimation(clipName, clip);
    }

    public override void UndoFunction(PlayerChangeHandler handler) => handler.ChangeAnimationToDefault(clipName);
}
