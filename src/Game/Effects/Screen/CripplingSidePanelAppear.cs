/*
 * Slides a panel by animating the split offset of its image's material, in answer to the inventory
 * events or a direct call. Opening, closing and switching all end in Slide, which keeps the open
 * state and the current tween.
 */
namespace Fenholt.Effects;

/// <summary>The side panel that slides out while the inventory is open. It moves only while the game runs at its usual speed.</summary>
public sealed class CripplingSidePanelAppear : Component
{
    const string CRIPPLE_EXPANSION = "_SplitOffset";
    const float TimeToClose = 1;

    public float noiseExpansion = 3.5f;
    public float timeToExpand = 2;

    Image _crippling = null!;
    Tween? _slide;
    bool _isOpened;

    protected override void OnCreated()
    {
        // Takes the first image found under the children, even an inactive one. First throws if
        // there is none.
        _crippling = Transform.Children.Select(static child => child.Object.GetBelow<Image>(includeInactive: true)).First(static image => image is not null)!;
        _crippling.Material ??= new() { SplitOffset = 0 };
    }

    protected override void OnEnabled()
    {
        InputEvents.OnInventoryOpen += Appear;
        InputEvents.OnInventoryClose += DisAppear;
    }

    protected override void OnDisabled()
    {
        InputEvents.OnInventoryOpen -= Appear;
        InputEvents.OnInventoryClose -= DisAppear;
    }

    public void Appear() => Slide(opens: true, noiseExpansion, timeToExpand);
    public void DisAppear() => Slide(opens: false, 0, TimeToClose);

    public void SwitchCripplingScreen()
    {
        if (_isOpened) DisAppear();
        else Appear();
    }

    void Slide(bool opens, float to, float time)
    {
        // At any other speed the request is dropped, not postponed. _isOpened keeps its value, so
        // the next switch still tries the same direction.
        if (World.Time.Scale != 1) return;
        _isOpened = opens;
        // Two tweens would otherwise pull the same offset towards different ends.
        _slide?.Kill();
        _slide = _crippling.ValueTo(CRIPPLE_EXPANSION, to, time);
    }
}
