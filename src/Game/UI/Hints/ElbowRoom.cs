namespace Fenholt.UI;

/// <summary>Words in the world that would lie over each other do not show at once: buttons come first, and then whoever has begun to speak last.</summary>
public sealed class ElbowRoom : Component
{
    /// <summary>From a sign's words down to its buttons and keys.</summary>
    const float Above = 0.6f, Below = 2.8f;

    static readonly List<ElbowRoom> s_taken = [];

    public float left, right;

    /// <summary>None: it is so important that others make room.</summary>
    public Canvas? canvas;

    /// <summary>What is important may fade, and takes no room while nobody can read it.</summary>
    public WorldText? words;

    /// <summary>What a place is called gives way to whoever speaks there.</summary>
    public WorldText? placeName;

    bool IsImportant => canvas is null && placeName is null && words is not { Color.A: < 0.2f };

    /// <summary>Something important is seen there.</summary>
    /// <param name="area">Of the screen that the canvas covers.</param>
    public static bool IsTaken(Canvas canvas, Rect area)
    {
        foreach (var taken in s_taken)
        {
            if (!taken.IsImportant) continue;
            var from = canvas.FromWorld(taken.Position - new Vector3(taken.left, Below, 0));
            var to = canvas.FromWorld(taken.Position + new Vector3(taken.right, Above, 0));
            if (area.Overlaps(Rect.Between(new(from.X, from.Y), new(to.X, to.Y)))) return true;
        }
        return false;
    }

    protected override void OnEnabled() => s_taken.Add(this);
    protected override void OnDisabled() => s_taken.Remove(this);

    protected override void OnLateFrame()
    {
        if (placeName is { Color.A: > 0 }) placeName.Enabled = IsQuiet();
        if (canvas is null) return;
        var (isFree, isLater) = (true, false);
        foreach (var other in s_taken)
        {
            if (other == this) isLater = true;
            // Who is not read himself takes no room.
            else if ((other.IsImportant || isLater && other.canvas is { Enabled: true }) && Overlaps(other)) isFree = false;
        }
        canvas.Enabled = isFree;
    }

    bool IsQuiet()
    {
        foreach (var other in s_taken)
            if (other.canvas is { Enabled: true } && Overlaps(other))
                return false;
        return true;
    }

    bool Overlaps(ElbowRoom other) =>
        Position.X - left < other.Position.X + other.right && other.Position.X - other.left < Position.X + right;
}
