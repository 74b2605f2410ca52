namespace Fenholt.Story;

/// <summary>The hero has been there.</summary>
public sealed class VisitQuestBinder : QuestBinder
{
    public MoveZone _place = null!;

    protected override void OnEnabled() => _place.OnEnterPlayer += CompleteBindedQuest;
    protected override void OnDisabled() => _place.OnEnterPlayer -= CompleteBindedQuest;
}
