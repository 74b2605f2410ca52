namespace Fenholt.Scenes;

/// <summary>Keeps its object in motion from the start: clouds, fog, a beacon.</summary>
public sealed class Endless(Func<Transform, Tween> motion) : Component
{
    protected override void OnFirstRun() => motion(Transform).Forever();

    /// <summary>One way again and again, evenly.</summary>
    public static Endless Drift(Vector3 way, float seconds) => new(place => place.MoveBy(way, seconds).Eased(Ease.Linear));

    public static Endless Sway(Vector3 way, float seconds) => ThereAndBack(
        place => place.MoveBy(way, seconds / 2), place => place.MoveBy(-way, seconds / 2));

    public static Endless Breathe(float size, float seconds) => ThereAndBack(
        place => place.ScaleTo(size, seconds / 2), place => place.ScaleTo(1, seconds / 2));

    static Endless ThereAndBack(Func<Transform, Tween> there, Func<Transform, Tween> back) => new(
        place => place.Object.Scene!.World.Tweens.Sequence().Append(there(place).Eased(Ease.InOutSine)).Append(back(place).Eased(Ease.InOutSine)));
}
