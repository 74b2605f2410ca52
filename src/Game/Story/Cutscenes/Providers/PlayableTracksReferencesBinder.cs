/*
 * Binds the named tracks to components of the provided object each time this component is enabled.
 */
namespace Fenholt.Story;

/// <summary>Assigns the components on which some tracks of a timeline act.</summary>
public sealed class PlayableTracksReferencesBinder : Component
{
    public required PlayableDirector _playableDirector;
    public required TransformProvider _transformProvider;
    public string[] _trackNames = [];

    protected override void OnEnabled()
    {
        var target = _transformProvider.GetTransform()!.Object;
        // A track gets the first component that fits its Type, and throws if there is none; tracks
        // handled before it stay bound. Names that no track bears are ignored.
        foreach (var track in _playableDirector.Timeline.OfType<BoundTrack>().Where(track => _trackNames.Contains(track.Name)))
            track.Target = target.GetAll<Component>().FirstOrDefault(track.Type.IsInstanceOfType)
                ?? throw new InvalidOperationException($"Target transform {target.Name} doesn't have required component with type {track.Type.Name}!");
    }
}
