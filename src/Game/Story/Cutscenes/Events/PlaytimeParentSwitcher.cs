/*
 * Puts the provided children under another parent at the start and back under their earlier
 * parents at the stop. _previousParents carries the pairs from the one call to the other.
 */
namespace Fenholt.Story;

/// <summary>Gives objects another parent while a cutscene plays.</summary>
public sealed class PlaytimeParentSwitcher : PlayableDirectorEventsUser
{
    public TransformProvider[] _childrenProviders = [];
    public required TransformProvider _parentProvider;

    readonly List<(Transform Child, Transform? Parent)> _previousParents = [];

    public override void OnPlayableDirectorStarted()
    {
        // Stopping does not empty the list, so without this the pairs of an earlier run would be
        // restored as well.
        _previousParents.Clear();
        foreach (var provider in _childrenProviders)
            if (provider.GetTransform() is { } child)
            {
                TransformUtilities.SetParentAndSavePrevious(child, _parentProvider.GetTransform(), out var previous);
                _previousParents.Add((child, previous));
            }
    }

    public override void OnPlayableDirectorStopped()
    {
        foreach (var (child, parent) in _previousParents) child.SetParent(parent);
    }
}
