namespace Fenholt.Units;

/// <summary>The use key does one thing at a time: of all that waits for it around the hero, only the nearest hears it and shows it.</summary>
public static class UseKey
{
    static readonly List<(Component Place, Action Use)> s_waiting = [];
    static readonly List<UseKeyHint> s_hints = [];

    /// <param name="place">Its position tells how near it is.</param>
    public static void Offer(Component place, Action use)
    {
        Withdraw(use);
        s_waiting.Add((place, use));
    }

    public static void Withdraw(Action use) => s_waiting.RemoveAll(waiting => waiting.Use == use);

    /// <returns>None where nothing waits.</returns>
    public static Action? Nearest(float x)
    {
        (Action? nearest, var least) = (null, float.PositiveInfinity);
        foreach (var (place, use) in s_waiting)
            if (MathF.Abs(place.Position.X - x) is var distance && distance < least)
                (nearest, least) = (use, distance);
        return nearest;
    }

    /// <param name="isTaken">Somebody speaks, and the key turns his page.</param>
    public static void ShowNearest(float x, bool isTaken)
    {
        (UseKeyHint? nearest, var least) = (null, float.PositiveInfinity);
        foreach (var hint in s_hints)
            if (!isTaken && !(hint.isSpare && s_waiting.Count > 0) && MathF.Abs(hint.Position.X - x) is var distance && distance < least)
                (nearest, least) = (hint, distance);
        foreach (var hint in s_hints) hint.canvas.Enabled = hint == nearest;
    }

    public static void Reset() => s_waiting.Clear();

    internal static void Add(UseKeyHint hint) => s_hints.Add(hint);
    internal static void Remove(UseKeyHint hint) => s_hints.Remove(hint);
}
