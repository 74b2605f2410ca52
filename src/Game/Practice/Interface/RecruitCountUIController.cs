/*
 * Mirrors two counters in two labels, driven by their change events while the component is
 * enabled.
 */
using System.Globalization;

namespace Fenholt.Practice;

/// <summary>Shows how many pigs live in the level and how many it has room for.</summary>
public sealed class RecruitCountUIController : Component
{
    public required CountStoreObject currentRecruitCount;
    public required CountStoreObject maxRecruitCount;
    public required Label currentCountText;
    public required Label maxCountText;

    protected override void OnEnabled()
    {
        currentRecruitCount.OnValueChange += SyncUI;
        maxRecruitCount.OnValueChange += SyncUI;
    }

    /// <summary>
    /// Has to undo exactly what OnEnabled adds, otherwise enabling again would stack up handlers.
    /// </summary>
    protected override void OnDisabled()
    {
        currentRecruitCount.OnValueChange -= SyncUI;
        maxRecruitCount.OnValueChange -= SyncUI;
    }

    /// <summary>
    /// Rewrites both labels whichever counter has changed, so that one handler can serve both
    /// events.
    /// </summary>
    public void SyncUI()
    {
        currentCountText.Text = currentRecruitCount.Count.ToString(CultureInfo.InvariantCulture);
        maxCountText.Text = maxRecruitCount.Count.ToString(CultureInfo.InvariantCulture);
    }
}
