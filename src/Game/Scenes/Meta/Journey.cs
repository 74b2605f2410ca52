using System.Globalization;
using Fenholt.Meta;

namespace Fenholt.Scenes;

/// <summary>Shows how far the player has come: the days behind him, the next one with the hero beside it, and those ahead.</summary>
public sealed class Journey : Component
{
    public required LevelManager levels;
    public required MapPlace[] places;

    /// <summary>Stands beside the next day's stone.</summary>
    public required UIRect hero;
    public required Label startLabel;

    protected override void OnFirstRun()
    {
        var day = Math.Min(levels.currentSetTryDataObj.day_num, places.Length - 1);
        for (var i = 0; i < places.Length; i++) places[i].Show(i.CompareTo(day));
        hero.AnchoredPosition += places[day].Area.AnchoredPosition;
        startLabel.Text = string.Create(CultureInfo.InvariantCulture, $"Start day {day + 1}");
    }
}
