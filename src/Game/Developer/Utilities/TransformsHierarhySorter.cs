namespace Fenholt.Developer;

public sealed class TransformsHierarhySorter : Component
{
    /// <summary>The farthest come first. Objects at the same depth keep their order.</summary>
    [ButtonMethod("Sort by depth")]
    public void SortViaZ()
    {
        foreach (var child in Transform.Children.OrderByDescending(static child => child.Position.Z).ToArray())
            TransformUtilities.SetParentLastSibling(Transform, child);
    }
}
