namespace Fenholt.Scenes;

/// <summary>Keeps its object in motion from the start: clouds, fog, a beacon.</summary>
public sealed class Endless(Func<Transform, Tween> motion) : Component
{
    protected override void OnFirstRun() => motion(Transform).Forever();

    /// <summary>One way again and again, evenly.</summary>
    public static Endless Drift(Vector3 way, float seconds) => new(place => place.MoveBy(way, seconds).Eased(Ease.Linear));

    public static Endless Turn(float secondsPerRound) => new(place => place.TurnBy(360, secondsPerRound).Eased(Ease.Linear));

    public static Endless Breathe(float size, float seconds) => new(place => place.Object.Scene!.World.Tweens.Sequence()
        .Append(place.ScaleTo(size, seconds / 2).Eased(Ease.InOutSine)).Append(place.ScaleTo(1, seconds / 2).Eased(Ease.InOutSine)));

}
