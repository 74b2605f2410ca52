namespace Fenholt.Story;

/// <summary>Ten acorns are enough. Whoever counts them ends the quest.</summary>
public sealed class AcornsQuestBinder : QuestBinder
{
    public required ResourceManager _purse;

    public override bool IsDone => _purse.acorns.Count >= _purse.AcornsWanted;
}
