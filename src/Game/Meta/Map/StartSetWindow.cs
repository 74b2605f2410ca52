using System.Globalization;

namespace Fenholt.Meta;

/// <summary>Asks before a day begins.</summary>
public sealed class StartSetWindow : Component
{
    public Label areYouSureQuestionText = null!;

    public void Open() => Object.SetActive(true);
    public void Close() => Object.SetActive(false);

    public void SetLevelData(SetTryProgressData setTryProgress) => areYouSureQuestionText.Text = string.Format(
        CultureInfo.InvariantCulture,
        setTryProgress.skip_day ? "Are you sure you want to start of full moon day {0}?" : "Are you sure you want to start day {0}?",
        setTryProgress.day_num + 1);
}
