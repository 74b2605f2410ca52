namespace Fenholt.Developer;

public sealed class TransformsHierarhySorter : Component
{
    /// <summary>Whatever is farthest away comes first; what is equally far keeps its order.</summary>
    [ButtonMethod("Sort by depth")]
    public void SortViaZ()
    {
        var sorted = Transform.Children.OrderByDescending(static child => child.Position.Z).ToArray();
        for (var i = 0; i < sorted.Length; i++) sorted[i].SiblingIndex = i;
    }
}
