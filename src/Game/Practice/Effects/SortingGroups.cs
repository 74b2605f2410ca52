/*
 * Sets or shifts the order of sorting groups. Each SortingGroupManipulation listens to the static
 * events from OnCreated to OnDestroyed, so one static call reaches them all; SendAllBack and
 * ResetAll set fixed orders, -1 and 0, while BringAllForward adds one.
 */
namespace Fenholt.Practice;

/// <summary>Sets the order of a sorting group on request.</summary>
public sealed class SortingGroupController : Component
{
    public required SortingGroup _sortingGroup;
    public int _sortingOrder;

    public void ApplySortingOrder() => _sortingGroup.Order = _sortingOrder;
}

/// <summary>Moves a sorting group forwards and backwards. Static methods do this for all groups at once.</summary>
public sealed class SortingGroupManipulation : Component
{
    SortingGroup _sortingGroup = null!;

    public static event Action? minusLayer, plusLayer, layerOne;

    public static void SendAllBack() => minusLayer?.Invoke();
    public static void BringAllForward() => plusLayer?.Invoke();
    public static void ResetAll() => layerOne?.Invoke();

    protected override void OnCreated()
    {
        _sortingGroup = Require<SortingGroup>();
        minusLayer += NegativeOne;
        plusLayer += OneForward;
        layerOne += One;
    }

    /// <summary>
    /// Static events outlive the scene's objects and would go on calling destroyed components if
    /// they stayed subscribed.
    /// </summary>
    protected override void OnDestroyed()
    {
        minusLayer -= NegativeOne;
        plusLayer -= OneForward;
        layerOne -= One;
    }

    public void OneForward() => _sortingGroup.Order++;
    public void OneBackwards() => _sortingGroup.Order--;
    public void NegativeOne() => _sortingGroup.Order = -1;
    public void One() => _sortingGroup.Order = 0;

    /// <summary>
    /// Both steps are relative, so overlapping calls add up: from 0 to 2, then back to 0.
    /// </summary>
    public void BringForwardAndBack(float time)
    {
        OneForward();
        Delay(time, OneBackwards);
    }
}
