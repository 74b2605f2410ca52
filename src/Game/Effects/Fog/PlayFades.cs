/*
 * Fades a picture by tweening its _Visibility value to endValue.
 */
namespace Fenholt.Effects;

public static class PlayFades
{
    public static Tween FadeGradient(this PictureRenderer gradient, float endValue, float time) => gradient.ValueTo("_Visibility", endValue, time);
}
