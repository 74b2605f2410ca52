namespace Fenholt.Developer;

public sealed class TransformsHierarhySorter : Component
{
    /// <summary>Whatever is farthest away comes first; what is equally far keeps its order.</summary>
    [ButtonMethod("Sort by depth")]
    public void SortViaZ()
    {
        foreach (var child in Transform.Children.OrderByDescending(static child => child.Position.Z).ToArray())
            TransformUtilities.SetParentLastSibling(Transform, child);
    }
}
