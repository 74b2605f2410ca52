/*
 * Lets its owner register the click and switch the light, the mark and a pulsing animation, whose
 * running tween is kept in _doShake.
 */
namespace Fenholt.Meta;

/// <summary>The button of the daily rewards, which attracts attention while one is waiting.</summary>
public sealed class OpenCloseContainer : Component
{
    const float Growth = 1.04f, SecondsToGrow = 1;

    public required Button _button;
    public required SceneObject _mark;

    /// <summary>Rotates behind the button.</summary>
    public required SceneObject _lightImage;

    Tween? _doShake;

    public void RegisterOpenCloseButton(Action callback) => _button.onClick.AddListener(callback);
    /// <summary>
    /// Despite the name, true shows the light; the same holds for the mark below.
    /// </summary>
    public void HideActiveLight(bool state) => _lightImage.SetActive(state);
    public void HideActiveMark(bool state) => _mark.SetActive(state);

    public void PlayStopShakeAnim(bool state)
    {
        // Starts a tween only if none is kept, so repeated calls with true do not stack
        // animations.
        if (state) _doShake ??= RectScale.DOUpDownScale(Require<UIRect>(), SecondsToGrow, Growth, loop: true);
        else
        {
            _doShake?.Kill();
            _doShake = null;
        }
    }

    protected override void OnDestroyed() => _doShake?.Kill();
}
