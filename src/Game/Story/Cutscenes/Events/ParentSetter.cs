/*
 * Moves the children under the provided parent at the start of the cutscene, at its end or at
 * both, as the two flags say. Children whose provider yields null are skipped, and no previous
 * parent is kept.
 */
namespace Fenholt.Story;

/// <summary>Gives objects a new parent permanently.</summary>
public sealed class ParentSetter : PlayableDirectorEventsUser
{
    public required TransformProvider _parentProvider;
    public TransformProvider[] _children = [];
    public bool _setParentOnStart, _setParentOnStop;

    public override void OnPlayableDirectorStarted()
    {
        if (_setParentOnStart) SetParent();
    }

    public override void OnPlayableDirectorStopped()
    {
        if (_setParentOnStop) SetParent();
    }

    void SetParent()
    {
        var parent = _parentProvider.GetTransform();
        foreach (var child in _children) child.GetTransform()?.SetParent(parent);
    }
}
