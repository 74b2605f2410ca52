namespace Fenholt.UI;

/// <summary>Chooses whether a canvas scales with the width or the height of the screen.</summary>
public sealed class CanvasAspectMatchChanger : AspectMatchChanger
{
    public float _longAspect = 1;
    public float _squareAspect;

    Canvas _canvas = null!;

    protected override void OnCreated() => _canvas = Require<Canvas>();
    protected override float GetTargetAspect() => _canvas.ReferenceSize.X / _canvas.ReferenceSize.Y;
    protected override void SetLongAspect(float currentAspect) => _canvas.Match = _longAspect;
    protected override void SetSquareAspect(float currentAspect) => _canvas.Match = _squareAspect;
}
