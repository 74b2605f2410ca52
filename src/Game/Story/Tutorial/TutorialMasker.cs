/*
 * The owner fills the two lists and calls ViewMask, which raises everything in them to one sorting
 * layer. ResetView undoes this from its own records, not from the lists, so the lists may be
 * replaced in between. It then clears the records, and a repeated call does nothing.
 */
namespace Fenholt.Story;

/// <summary>Moves pictures of the world and elements of other screens in front of the dimming, and back again.</summary>
public sealed class TutorialMasker
{
    const SortingLayer _changeTo = SortingLayer.SpriteMask;

    readonly Dictionary<Renderer, SortingLayer> _defaultLayers = [];
    readonly List<Canvas> _ownCanvases = [];

    /// <summary>Including their children.</summary>
    public IReadOnlyList<SceneObject> sprites = [];
    public IReadOnlyList<SceneObject> elements = [];

    public void ViewMask()
    {
        foreach (var sprite in sprites) LiftAllOf(sprite);
        foreach (var element in elements)
            if (element.Get<Canvas>() is { } canvas) Lift(canvas);
            else _ownCanvases.Add(element.Add(new Canvas { Layer = _changeTo, Order = 1 }));
    }

    public void ResetView()
    {
        foreach (var (renderer, layer) in _defaultLayers) renderer.Layer = layer;
        // An element may have been destroyed together with its temporary canvas.
        foreach (var canvas in _ownCanvases)
            if (canvas.Alive())
                canvas.Destroy();
        _defaultLayers.Clear();
        _ownCanvases.Clear();
    }

    // A sorting group moves all its members.
    void LiftAllOf(SceneObject target)
    {
        if (!target.Alive()) return;
        if (target.Get<SortingGroup>() is { } group)
        {
            Lift(group);
            return;
        }
        foreach (var renderer in target.GetAll<Renderer>()) Lift(renderer);
        foreach (var child in target.Transform.Children) LiftAllOf(child.Object);
    }

    void Lift(Renderer renderer)
    {
        // The first recorded layer is kept. If something is lifted twice before a reset, the
        // second call would otherwise record the raised layer as the one to restore.
        _defaultLayers.TryAdd(renderer, renderer.Layer);
        renderer.Layer = _changeTo;
    }
}
