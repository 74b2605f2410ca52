/*
 * Hands each daily gift its index in _dailyButtons, from 0, on the first run.
 */
namespace Fenholt.Meta;

/// <summary>Numbers the daily gifts.</summary>
public sealed class GemContainer : Component
{
    public ShopDailyGemsItem[] _dailyButtons = [];

    protected override void OnFirstRun()
    {
        for (var i = 0; i < _dailyButtons.Length; i++) _dailyButtons[i].Initialize(i);
    }
}
