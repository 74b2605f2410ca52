/*
 * Moves one or several transforms to a new parent, optionally setting the sibling place or handing
 * back the old parent so that the caller can restore it.
 */
namespace Fenholt.Actors;

/// <summary>Changes the parents of objects, which keep their position in the world.</summary>
public static class TransformUtilities
{
    public static void SetParentFirstSibling(Transform? parent, Transform child)
    {
        child.SetParent(parent);
        // Comes after SetParent, because the place counts among the children of the new parent.
        child.SetFirstSibling();
    }

    public static void SetParentLastSibling(Transform? parent, Transform child)
    {
        child.SetParent(parent);
        child.SetLastSibling();
    }

    public static void SetParentAndSavePrevious(Transform child, Transform? parent, out Transform? previousParent)
    {
        previousParent = child.Parent;
        child.SetParent(parent);
    }

    public static void SetParentAndSavePrevious(out Transform? previousParent, Transform? newParent, Transform[] children)
    {
        // Needs at least one child. Only the first one's parent is kept, so the children should
        // share it.
        previousParent = children[0].Parent;
        SetParent(newParent, children);
    }

    public static void SetParent(Transform? parent, Transform[] children)
    {
        foreach (var child in children) child.SetParent(parent);
    }
}
