namespace Fenholt.UI;

/// <summary>Words in the world that would lie over each other do not show at once: buttons come first, and then whoever has begun to speak last.</summary>
public sealed class ElbowRoom : Component
{
    static readonly List<ElbowRoom> s_taken = [];

    public float left, right;

    /// <summary>None: it is so important that others make room.</summary>
    public Canvas? canvas;

    protected override void OnEnabled() => s_taken.Add(this);
    protected override void OnDisabled() => s_taken.Remove(this);

    protected override void OnLateFrame()
    {
        if (canvas is null) return;
        var (isFree, isLater) = (true, false);
        foreach (var other in s_taken)
        {
            if (other == this) isLater = true;
            // Who is not read himself takes no room.
            else if ((other.canvas is null || isLater && other.canvas.Enabled) && Overlaps(other)) isFree = false;
        }
        canvas.Enabled = isFree;
    }

    bool Overlaps(ElbowRoom other) =>
        Position.X - left < other.Position.X + other.right && other.Position.X - other.left < Position.X + right;
}
