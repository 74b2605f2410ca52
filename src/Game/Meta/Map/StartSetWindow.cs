/*
 * Shows or hides the confirmation window; SetLevelData fills in its title and question, with
 * skip_day selecting the full-moon wording.
 */
namespace Fenholt.Meta;

/// <summary>Asks for confirmation before a day starts.</summary>
public sealed class StartSetWindow : Component
{
    public required Label areYouSureQuestionText, title;

    public void Open() => Object.SetActive(true);
    public void Close() => Object.SetActive(false);

    public void SetLevelData(SetTryProgressData setTryProgress)
    {
        // day_num counts from zero, so a value of 0 is shown as day 1.
        var day = setTryProgress.day_num + 1;
        title.Phrase = Phrase.Of("days.day", ("day", day));
        areYouSureQuestionText.Phrase = setTryProgress.skip_day ? Phrase.Of("days.sure-full-moon", ("day", day)) : Phrase.Of("days.sure", ("day", day));
    }
}
