/*
 * Places an object by the current moment alone, easing between the two poses around it, so a
 * skipped frame does no harm.
 */
using System.Collections;
using System.Numerics;

namespace Fenholt.Engine;

/// <summary>Moves an object through local poses: <c>new PathTrack(lift) { { 0, new(0, 0, 0) }, { 2, new(0, 3, 0) } }</c>.</summary>
public sealed class PathTrack(Transform target) : TimelineTrack, IEnumerable
{
    readonly List<(float At, Vector3 Place, float Angle)> _poses = [];

    /// <param name="at">Must be later than the previous one.</param>
    public void Add(float at, Vector3 place, float angle = 0) => _poses.Add((at, place, angle));

    protected internal override void Move(float from, float to)
    {
        if (!target.Alive()) return;
        // Before the first pose and after the last, both ends are the same pose and share is 0, so
        // the object rests there. With poses at 0 and 2, moment 1 gives share 0.5. At least one
        // pose is needed.
        var next = _poses.FindIndex(pose => pose.At > to);
        var (after, before) = (_poses[next < 0 ? ^1 : next], _poses[next < 0 ? ^1 : Math.Max(next - 1, 0)]);
        var share = after.At > before.At ? Ease.InOutSine.At((to - before.At) / (after.At - before.At)) : 0;
        (target.LocalPosition, target.LocalAngle) = (Vector3.Lerp(before.Place, after.Place, share), float.Lerp(before.Angle, after.Angle, share));
    }

    IEnumerator IEnumerable.GetEnumerator() => _poses.GetEnumerator();
}
