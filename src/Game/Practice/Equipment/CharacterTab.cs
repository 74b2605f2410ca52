/*
 * Keeps a budget of points and a cursor over the stat array. The first run grants five levels,
 * selects the third stat and fills the labels. Each frame then reads the two keys to move the
 * cursor, while the inventory use event spends one point on the selected stat. Spending raises
 * only pointSpent; the points left are computed from both counters.
 */
using System.Globalization;

namespace Fenholt.Practice;

/// <summary>Lets the player spend the points that the hero has earned on his stats.</summary>
public sealed class CharacterTab : Component
{
    const int Levels = 5, First = 2;
    const float ScrollPause = 0.1f;

    public required Label pointsSpentText, levelText;
    public PlayerStatUI[] stat = [];
    public Key _upButton = Key.PageUp, _downButton = Key.PageDown;

    PlayerStatUI? _currentStat;
    bool _scrollCd;

    public CountStoreObject levels { get; } = new();
    public CountStoreObject pointSpent { get; } = new();
    public int PointsToSpent => levels.Count - pointSpent.Count;

    protected override void OnEnabled()
    {
        InputEvents.OnInventoryUse += UseSlot;
        // If the tab was disabled during a scroll pause, a flag left set would block navigation.
        _scrollCd = false;
    }

    protected override void OnDisabled() => InputEvents.OnInventoryUse -= UseSlot;

    protected override void OnFirstRun()
    {
        levels.OverwriteValue(Levels);
        pointSpent.OverwriteValue(0);
        // Needs at least three entries in stat, since index 2 is read directly.
        Choose(stat[First]);
        levelText.Text = levels.Count.ToString(CultureInfo.InvariantCulture);
        ShowPoints();
    }

    protected override void OnFrame() => Navigate();

    public void UseSlot()
    {
        if (PointsToSpent <= 0 || _currentStat is null) return;
        _currentStat.Use();
        pointSpent.ChangeValue(1);
        ShowPoints();
    }

    /// <summary>Returns whether another stat was selected.</summary>
    public bool Navigate()
    {
        if (_scrollCd) return false;
        var way = World.Input.IsPressed(_upButton) ? 1 : World.Input.IsPressed(_downButton) ? -1 : 0;
        // From index 2, the up key gives 3 and the down key 1. The ends do not wrap: a result of
        // -1 or stat.Length leaves the selection as it is.
        var next = Array.IndexOf(stat, _currentStat) + way;
        if (way == 0 || next < 0 || next >= stat.Length) return false;
        Choose(stat[next]);
        _scrollCd = true;
        StartRoutine(AllowScrolling());
        return true;
    }

    public void Choose(PlayerStatUI chosen)
    {
        if (chosen == _currentStat) return;
        _currentStat?.DeSelect();
        _currentStat = chosen;
        chosen.Select();
    }

    void ShowPoints() => pointsSpentText.Text = PointsToSpent.ToString(CultureInfo.InvariantCulture);

    IEnumerator<Wait> AllowScrolling()
    {
        // Counted in real time, so scrolling also works while game time stands still.
        yield return Wait.RealSeconds(ScrollPause);
        _scrollCd = false;
    }
}
