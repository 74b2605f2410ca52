/*
 * Builds tweens that change the pose of a Transform and registers each one at once with the Tweens
 * of the target's world. Moves, scalings and turns go through Start, which wraps a getter and a
 * setter in a ValueTween; punches and shakes become a Wobble around a resting pose. The start pose
 * is read when the tween begins to play, after any delay, not when the method is called.
 */
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// From 350 to 10 degrees, Shortest turns 20 degrees onward, while Full mixes the plain numbers and
/// turns 340 degrees back. From 0 to 720, Full turns twice.
/// </summary>
public enum TurnWay { Shortest, Full }

/// <summary>Tweens of an object's pose. Positions are in the world unless the name says otherwise.</summary>
public static class TransformTweens
{
    public static ValueTween<Vector3> MoveTo(this Transform target, Vector3 to, float seconds) =>
        Start(target, Arithmetic.Vector3, () => target.Position, value => target.Position = value, to, seconds);

    public static ValueTween<Vector3> MoveLocallyTo(this Transform target, Vector3 to, float seconds) =>
        Start(target, Arithmetic.Vector3, () => target.LocalPosition, value => target.LocalPosition = value, to, seconds);

    /// <summary>
    /// Relative comes in time although the tween is already registered, because Begin works out the
    /// end: from (2, 0, 0), a way of (3, 0, 0) ends at (5, 0, 0).
    /// </summary>
    public static ValueTween<Vector3> MoveBy(this Transform target, Vector3 way, float seconds) =>
        target.MoveTo(way, seconds).Relative();

    /// <summary>
    /// The setter reads the position afresh at each step and replaces only X, so a MoveYTo can run
    /// at the same time.
    /// </summary>
    public static ValueTween<float> MoveXTo(this Transform target, float to, float seconds) =>
        Start(target, Arithmetic.Float, () => target.Position.X, value => target.Position = target.Position with { X = value }, to, seconds);

    public static ValueTween<float> MoveYTo(this Transform target, float to, float seconds) =>
        Start(target, Arithmetic.Float, () => target.Position.Y, value => target.Position = target.Position with { Y = value }, to, seconds);

    public static ValueTween<float> MoveLocalXTo(this Transform target, float to, float seconds) =>
        Start(target, Arithmetic.Float, () => target.LocalPosition.X, value => target.LocalPosition = target.LocalPosition with { X = value }, to, seconds);

    public static ValueTween<float> MoveLocalYTo(this Transform target, float to, float seconds) =>
        Start(target, Arithmetic.Float, () => target.LocalPosition.Y, value => target.LocalPosition = target.LocalPosition with { Y = value }, to, seconds);

    /// <summary>Moves in an arc that rises by this height above the straight line.</summary>
    public static Tween JumpTo(this Transform target, Vector3 to, float height, float seconds)
    {
        // The added height is 0 at both ends and greatest halfway: for a height of 2 it is 1.5 at
        // t = 0.25 and 2 at t = 0.5.
        var arc = Arithmetic.Vector3 with { Mix = (a, b, t) => a + (b - a) * t + Vector3.UnitY * (4 * height * t * (1 - t)) };
        // Linear replaces the OutQuad that ValueTween sets, which would distort the timing of the
        // arc.
        return Start(target, arc, () => target.Position, value => target.Position = value, to, seconds).Eased(Ease.Linear);
    }

    public static ValueTween<Vector3> ScaleTo(this Transform target, Vector3 to, float seconds) =>
        Start(target, Arithmetic.Vector3, () => target.LocalScale, value => target.LocalScale = value, to, seconds);

    public static ValueTween<Vector3> ScaleTo(this Transform target, float to, float seconds) => target.ScaleTo(new Vector3(to), seconds);

    public static ValueTween<float> ScaleXTo(this Transform target, float to, float seconds) =>
        Start(target, Arithmetic.Float, () => target.LocalScale.X, value => target.LocalScale = target.LocalScale with { X = value }, to, seconds);

    public static ValueTween<float> ScaleYTo(this Transform target, float to, float seconds) =>
        Start(target, Arithmetic.Float, () => target.LocalScale.Y, value => target.LocalScale = target.LocalScale with { Y = value }, to, seconds);

    /// <summary>Rotates about the z axis to an angle in degrees. With <see cref="TurnWay.Full"/> it may turn more than once.</summary>
    public static ValueTween<float> TurnTo(this Transform target, float degrees, float seconds, TurnWay way = TurnWay.Shortest) =>
        Start(target, way == TurnWay.Full ? Arithmetic.Float : Arithmetic.Angle,
            () => target.LocalAngle, value => target.LocalAngle = value, degrees, seconds);

    /// <summary>
    /// If made relative, the given rotation is multiplied onto the start from the right, so it acts
    /// about the target's own axes.
    /// </summary>
    public static ValueTween<Quaternion> RotateTo(this Transform target, Quaternion to, float seconds) =>
        Start(target, Arithmetic.Turn, () => target.LocalRotation, value => target.LocalRotation = value, to, seconds);

    /// <param name="addsUp">Whether simultaneous punches add up. If not, each one returns to the pose in which it found the target.</param>
    public static Tween PunchPosition(this Transform target, Vector3 blow, float seconds, int vibrato = 10, float elasticity = 1, bool addsUp = false) =>
        Position(target, seconds, Wobble.Punch(blow, seconds, vibrato, elasticity), addsUp);

    /// <summary>
    /// The blow is added to the scale, not multiplied: a scale of 1 with a blow of 0.5 stays below
    /// 1.5, as the push fades from the start.
    /// </summary>
    public static Tween PunchScale(this Transform target, Vector3 blow, float seconds, int vibrato = 10, float elasticity = 1, bool addsUp = false) =>
        Scale(target, seconds, Wobble.Punch(blow, seconds, vibrato, elasticity), addsUp);

    /// <param name="blow">Degrees about each axis.</param>
    public static Tween PunchRotation(this Transform target, Vector3 blow, float seconds, int vibrato = 10, float elasticity = 1, bool addsUp = false) =>
        Rotation(target, seconds, Wobble.Punch(blow, seconds, vibrato, elasticity), addsUp);

    /// <summary>
    /// Each step writes the pose found at the beginning plus an offset, so other changes to the
    /// local position are overwritten meanwhile.
    /// </summary>
    public static Tween ShakePosition(this Transform target, Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fadeOut = true) =>
        Position(target, seconds, Shake(target, strength, seconds, vibrato, randomness, fadeOut), addsUp: false);

    /// <param name="strength">Degrees about each axis.</param>
    public static Tween ShakeRotation(this Transform target, Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fadeOut = true) =>
        Rotation(target, seconds, Shake(target, strength, seconds, vibrato, randomness, fadeOut), addsUp: false);

    public static bool IsTweening(this Transform target) => Of(target).IsPlaying(target);
    public static void CompleteTweens(this Transform target) => Of(target).Complete(target);
    /// <summary>
    /// A shake stopped halfway leaves the target off its resting pose, while CompleteTweens brings
    /// it back.
    /// </summary>
    public static void KillTweens(this Transform target) => Of(target).Kill(target);

    /// <summary>
    /// Outside a scene there is no world to ask, so even IsTweening and KillTweens throw.
    /// </summary>
    static Tweens Of(Transform target) =>
        target.Object.Scene?.World.Tweens ?? throw new InvalidOperationException($"{target.Object.Path} is not in a scene");

    static ValueTween<T> Start<T>(Transform target, Arithmetic<T> arithmetic, Func<T> get, Action<T> set, T to, float seconds) =>
        Of(target).Start(new ValueTween<T>(target, arithmetic, get, set, to, seconds));

    /// <summary>
    /// The random stops are drawn at the call, not when the tween begins, so a looped or restarted
    /// shake repeats the same path.
    /// </summary>
    static Func<float, Vector3> Shake(Transform target, Vector3 strength, float seconds, int vibrato, float randomness, bool fadeOut) =>
        Wobble.Shake(Of(target).Random, strength, seconds, vibrato, randomness, fadeOut);

    /// <summary>
    /// Offsets apply to LocalPosition, so they are measured in the space of the parent.
    /// </summary>
    static Wobble Position(Transform target, float seconds, Func<float, Vector3> offsetAt, bool addsUp) =>
        Of(target).Wobble(target, () => target.LocalPosition, value => target.LocalPosition = value, seconds, offsetAt, addsUp);

    static Wobble Scale(Transform target, float seconds, Func<float, Vector3> offsetAt, bool addsUp) =>
        Of(target).Wobble(target, () => target.LocalScale, value => target.LocalScale = value, seconds, offsetAt, addsUp);

    /// <summary>
    /// Tweens.Wobble adds vectors, which does not suit rotations, so the Wobble is built here with
    /// quaternion products.
    /// </summary>
    static Wobble Rotation(Transform target, float seconds, Func<float, Vector3> offsetAt, bool addsUp)
    {
        var rest = Quaternion.Identity;
        // With addsUp, the inverse takes off the turn of the previous step before the new one is
        // applied. The factors must keep this order, because quaternion products do not commute.
        return Of(target).Start(new Wobble(target, seconds, offsetAt, () => rest = target.LocalRotation,
            (now, before) => target.LocalRotation = addsUp
                ? target.LocalRotation * Quaternion.Inverse(Turn(before)) * Turn(now)
                : rest * Turn(now)));

        static Quaternion Turn(Vector3 degrees) => Angles.Euler(degrees.X, degrees.Y, degrees.Z);
    }
}
