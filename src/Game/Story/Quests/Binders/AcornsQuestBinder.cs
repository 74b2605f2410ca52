namespace Fenholt.Story;

/// <summary>The quest for ten acorns. The component that counts them completes it.</summary>
public sealed class AcornsQuestBinder : QuestBinder
{
    public required ResourceManager _purse;

    public override bool IsDone => _purse.acorns.Count >= _purse.AcornsWanted;
}
