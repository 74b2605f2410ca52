/*
 * Marks one current quest as done per click, through a callback object that also logs the quest's
 * name.
 */
namespace Fenholt.Developer;

public sealed class SkipCurrentQuestCheat : CheatWithButton
{
    QuestCallBack _callBack = null!;
    List<QuestUtilities> _utilities = [];

    public override ButtonInfo ButtonInfo => Info("Skip Current Quest");

    [Inject]
    void Construct(QuestSystem questSystem)
    {
        (_callBack, _utilities) = (new(questSystem), Object.Scene!.FindAll<QuestUtilities>(includeInactive: true));
        _callBack.AddCallBack(static quest => Log.Info($"Skipped the quest {quest.Name}"));
    }

    protected override void OnButtonClicked()
    {
        // The first giver with a current quest wins, inactive ones included; if none has one, the
        // click does nothing.
        if (_utilities.Find(static giver => giver.CurrentQuest is not null)?.CurrentQuest is { } quest) _callBack.MarkAsDone(quest);
    }
}
