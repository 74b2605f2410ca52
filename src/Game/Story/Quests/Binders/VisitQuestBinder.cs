/*
 * Completes the quest when the zone reports the player's entry, which is noticed only while this
 * is enabled.
 */
namespace Fenholt.Story;

/// <summary>The quest to visit a place.</summary>
public sealed class VisitQuestBinder : QuestBinder
{
    public required MoveZone _place;

    protected override void OnEnabled() => _place.OnEnterPlayer += CompleteBindedQuest;
    protected override void OnDisabled() => _place.OnEnterPlayer -= CompleteBindedQuest;
}
