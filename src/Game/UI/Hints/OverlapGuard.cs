namespace Fenholt.UI;

/// <summary>Hides texts in the world that would overlap others. Buttons come first, then the text that appeared last.</summary>
public sealed class OverlapGuard : Component
{
    const float Faint = 0.2f;

    static readonly List<OverlapGuard> s_taken = [];

    public float left, right;

    /// <summary>Fits a building's sign, from its text down to its buttons and keys.</summary>
    public float above = 0.6f, below = 2.8f;

    /// <summary>Null for important elements, which are never hidden.</summary>
    public Canvas? canvas;

    /// <summary>The text of an important element. It takes no room while it is faded out.</summary>
    public WorldText? words;

    /// <summary>The name of a place. It is hidden while a character speaks there.</summary>
    public WorldText? placeName;

    bool IsImportant => canvas is null && placeName is null && words is not { Color.A: < Faint };

    bool IsRead => canvas?.Enabled ?? (placeName is null or { Enabled: true, Color.A: >= Faint }) && words is not { Color.A: < Faint };

    /// <summary>Whether something more important than a place name is visible in the area.</summary>
    /// <param name="area">In coordinates of the canvas.</param>
    public static bool IsTaken(Canvas canvas, Rect area)
    {
        foreach (var taken in s_taken)
            if (taken.placeName is null && taken.IsRead && area.Overlaps(taken.AreaOn(canvas)))
                return true;
        return false;
    }

    /// <summary>Moves the area up until it covers no visible text of the world.</summary>
    public static Rect Over(Canvas canvas, Rect area)
    {
        for (var i = 0; i < s_taken.Count; i++)
        {
            if (!s_taken[i].IsRead || s_taken[i].AreaOn(canvas) is var words && !area.Overlaps(words)) continue;
            area = area with { Y = words.Top };
            // There may be another text above this one.
            i = -1;
        }
        return area;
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
            // Hidden texts take no room.
            else if ((other.IsImportant || isLater && other.canvas is { Enabled: true }) && Overlaps(other)) isFree = false;
        }
        canvas.Enabled = isFree;
    }

    Rect AreaOn(Canvas screen)
    {
        var (from, to) = (screen.FromWorld(Position - new Vector3(left, below, 0)), screen.FromWorld(Position + new Vector3(right, above, 0)));
        return Rect.Between(new(from.X, from.Y), new(to.X, to.Y));
    }

    bool IsQuiet()
    {
        foreach (var other in s_taken)
            if (other.canvas is { Enabled: true } && Overlaps(other))
                return false;
        return true;
    }

    bool Overlaps(OverlapGuard other) =>
        Position.X - left < other.Position.X + other.right && other.Position.X - other.left < Position.X + right;
}
