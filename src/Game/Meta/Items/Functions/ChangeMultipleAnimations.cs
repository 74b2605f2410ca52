/*
 * Replaces clips in pairs by index, so _originalClips needs at least as many entries as _newClips.
 * Undo goes through the handler kept by Function and does nothing without one.
 */
namespace Fenholt.Meta;

/// <summary>Changes several of the hero's animations.</summary>
public sealed class ChangeMultipleAnimations : ItemFunction
{
    public Clip[] _originalClips = [];
    public Clip[] _newClips = [];

    public override void Function(PlayerChangeHandler handler)
    {
        changeHandler = handler;
        handler.ChangeMultipleAnimations(_originalClips, _newClips);
    }

    public override void UndoFunction(PlayerChangeHandler handler)
    {
        foreach (var clip in _originalClips) changeHandler?.ChangeAnimationToDefault(clip.Name);
    }
}
