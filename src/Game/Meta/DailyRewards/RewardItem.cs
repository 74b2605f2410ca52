/*
 * Shows one day's reward and keeps its values for the claim. SetData must come before
 * ChangeBackground, which compares currentDay with the progress of the series.
 */
using System.Globalization;

namespace Fenholt.Meta;

/// <summary>The card of one day.</summary>
public sealed class RewardItem : Component
{
    public required Image _background;
    public required Image _resourceIcon;

    /// <summary>Covers rewards that have been claimed.</summary>
    public required Image _crossImage;
    public required Label _dayText;
    public required Label _countText;
    public Color _selectColor = Color.White;
    public Color _defaultColor = new(0.3679245f, 0.3581066f, 0.345016f);

    /// <summary>
    /// Counts from 1, while the streak passed to ChangeBackground counts from 0.
    /// </summary>
    public int currentDay { get; private set; }
    public ResourceName ItemName { get; private set; }
    public int Count { get; private set; }

    public void SetData(RewardData rewardData)
    {
        (ItemName, Count, currentDay) = (rewardData.Name, rewardData.Count, rewardData.DayCount);
        _resourceIcon.Picture = rewardData.Icon;
        _dayText.Phrase = Phrase.Of("days.day", ("day", currentDay));
        _countText.Text = Count.ToString(CultureInfo.InvariantCulture);
    }

    public void ChangeBackground(int currentStreak)
    {
        // Hence the + 1: with a streak of 2, day 3 is highlighted, days 1 and 2 are crossed out,
        // and day 4 has neither.
        _background.Color = currentDay == currentStreak + 1 ? _selectColor : _defaultColor;
        _crossImage.Enabled = currentDay < currentStreak + 1;
    }
}
