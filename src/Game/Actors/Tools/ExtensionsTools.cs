namespace Fenholt.Actors;

public static class ExtensionsTools
{
    /// <summary>Jumps to a point, and then on past it, lower and faster each time.</summary>
    public static Sequence DoCascadeJump(
        this Transform obj, Vector3 newPosition, int numberOfJumps, float jumpPower, float duration, float decreaser, Ease ease)
    {
        var way = newPosition - obj.Position;
        var jumps = obj.Object.Scene!.World.Tweens.Sequence();
        for (var i = 0; i < numberOfJumps; i++)
        {
            way *= decreaser;
            duration *= decreaser;
            jumps.Append(obj.JumpTo(newPosition + way * i, jumpPower / (i + 1), duration).Eased(ease));
        }
        return jumps;
    }

    /// <summary>Blends from the live camera to this one.</summary>
    public static void TransitCamera(this VirtualCamera to, float transitionTime)
    {
        if (to.Object.Scene!.Find<CameraBrain>() is not { } brain) return;
        brain.DefaultBlendTime = transitionTime;
        if (brain.Live is not { } live || live == to) return;
        to.Priority = live.Priority + 1;
        live.Priority--;
    }

    /// <summary>Sends a unit to the first free place of a work zone.</summary>
    public static State TrySetWork(this UnitObject recruit, InteractionZone zone, State returnState, State elseState) =>
        recruit.TakePlace(zone) ? returnState : elseState;

    /// <summary>If several are equally near, returns the first.</summary>
    public static T? GetClosestObject<T>(this IReadOnlyList<T> objects, Transform targetObj) where T : Component
    {
        T? closest = null;
        var shortest = float.PositiveInfinity;
        foreach (var candidate in objects)
        {
            var distance = Vector3.DistanceSquared(candidate.Position, targetObj.Position);
            if (distance < shortest) (closest, shortest) = (candidate, distance);
        }
        return closest;
    }

    /// <summary>Moves all items towards the start of the list. Items that would leave it are added at the end.</summary>
    public static void Rotate<T>(this List<T> list, int shift)
    {
        if (list.Count < 2) return;
        var steps = (shift % list.Count + list.Count) % list.Count;
        list.Reverse(0, steps);
        list.Reverse(steps, list.Count - steps);
        list.Reverse();
    }

    public static void Shuffle<T>(this IList<T> list, GameRandom random)
    {
        for (var left = list.Count; left > 1; left--)
        {
            var drawn = random.Range(0, left);
            (list[drawn], list[left - 1]) = (list[left - 1], list[drawn]);
        }
    }

    /// <summary>Replaces each "x" of the pattern by a random lower-case letter or digit, and everything else by a hyphen.</summary>
    public static string RandomFromPattern(this GameRandom random, string pattern = "xxxx-xxxx-xxxx-xxxx") => string.Create(
        pattern.Length, (random, pattern), static (text, source) =>
        {
            for (var i = 0; i < text.Length; i++)
                text[i] = source.pattern[i] != 'x' ? '-'
                    : source.random.Range(0, 2) == 1 ? (char)source.random.Range('a', 'z' + 1)
                    : (char)source.random.Range('0', '9' + 1);
        });
}
