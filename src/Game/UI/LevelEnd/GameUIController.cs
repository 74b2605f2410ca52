using Fenholt.Data;

namespace Fenholt.UI;

/// <summary>Switches the level's layers of interface and closes a day with a window.</summary>
public class GameUIController : Component
{
    /// <param name="givePrizeCallback">Takes how many times the coins are paid.</param>
    public virtual void ShowWinForm(
        Action<int> givePrizeCallback, IReadOnlyDictionary<string, ResourceDataAccessor> reward, float rewardModifier, float xp)
    {
    }

    /// <param name="reviveAction">None: there is no way back.</param>
    public virtual void ShowLooseForm(Action resetProgress, Action? reviveAction)
    {
    }
}
