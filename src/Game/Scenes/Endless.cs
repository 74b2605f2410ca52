namespace Fenholt.Scenes;

/// <summary>Moves its object all the time, for example clouds or fog.</summary>
public sealed class Endless(Func<Transform, Tween> motion) : Component
{
    protected override void OnFirstRun() => motion(Transform).Forever();

    /// <summary>Moves one way at constant speed, then starts again.</summary>
    public static Endless Drift(Vector3 way, float seconds) => new(place => place.MoveBy(way, seconds).Eased(Ease.Linear));

    public static Endless Sway(Vector3 way, float seconds) => ThereAndBack(
        place => place.MoveBy(way, seconds / 2), place => place.MoveBy(-way, seconds / 2));

    public static Endless Breathe(float size, float seconds) => ThereAndBack(
        place => place.ScaleTo(size, seconds / 2), place => place.ScaleTo(1, seconds / 2));

    static Endless ThereAndBack(Func<Transform, Tween> there, Func<Transform, Tween> back) => new(
        place => place.Object.Scene!.World.Tweens.Sequence().Append(there(place).Eased(Ease.InOutSine)).Append(back(place).Eased(Ease.InOutSine)));
}
