/*
 * Hands out the branches by their position in the list; null means that no choice is left.
 */
namespace Fenholt.Buildings;

/// <summary>The choices of a level, in order.</summary>
public sealed class UpgradeTree : Component
{
    public List<UpgradeBranch> branches = [];

    public UpgradeBranch? GetFirst() => branches.Count > 0 ? branches[0] : null;

    public UpgradeBranch? GetNext(UpgradeBranch? previous)
    {
        if (previous is null) return null;
        // With three branches, the last has index 2, so next is 3 and the result null.
        var next = branches.IndexOf(previous) + 1;
        return next < branches.Count ? branches[next] : null;
    }
}
