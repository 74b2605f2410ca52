namespace Fenholt.Story;

/// <summary>Fades a part of the interface out for a cutscene, and in again afterwards.</summary>
public sealed class CanvasGroupAlphaController : ActiveController
{
    public float _alphaTransitionDuration = 1;
    public float _alphaValueWhenDisabled;

    float _initialAlphaValue;
    Tween? _transitionTween;
    CanvasGroup _canvasGroup = null!;

    [Inject]
    void Construct(CanvasGroup canvasGroup) => _canvasGroup = canvasGroup;

    protected override void OnCreation() => _initialAlphaValue = _canvasGroup.Alpha;

    // A fade that is interrupted stops where it is.
    protected override void OnDisabled() => _transitionTween?.Kill();

    protected internal override void SetControlsActiveState(bool activeState)
    {
        _transitionTween?.Complete();
        _transitionTween = _canvasGroup.FadeTo(activeState ? _initialAlphaValue : _alphaValueWhenDisabled, _alphaTransitionDuration);
    }
}
