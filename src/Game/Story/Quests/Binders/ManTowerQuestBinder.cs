/*
 * Completes its quest when the tower reports an equipped recruit, while Prepare can first mark a
 * suitable archer with a second arrow.
 */
namespace Fenholt.Story;

/// <summary>The quest to send an archer onto a tower.</summary>
public sealed class ManTowerQuestBinder : QuestBinder
{
    static readonly Vector2 s_overHead = new(0, 3.6f);

    public required ArcherDefencePost _tower;

    /// <summary>Leads to an archer who could go up.</summary>
    public IndependentQuestPointer? _toArcher;

    public override bool IsDone => _tower.hasShooters;
    public override bool IsDue => !IsDone && _tower.CanEquipRecruits && FreeArcher is not null;

    /// <summary>
    /// The nearest by horizontal distance among archers who are not on a base; null if there is
    /// none, and then the quest is not due.
    /// </summary>
    ArcherObject? FreeArcher =>
        Object.Scene!.FindAll<ArcherObject>().Where(static archer => !archer.OnBase).MinBy(archer => MathF.Abs(archer.Position.X - _tower.Position.X));

    public override void Prepare()
    {
        base.Prepare();
        // The added destination shows its arrow while this quest is the first active one, then
        // destroys itself.
        if (_toArcher is not null && FreeArcher is { } archer)
            archer.Object.Add(new AdditionalQuestDestination { _pointerOffset = s_overHead, _additionalQuestPointer = _toArcher, _questToShowOn = _quest });
    }

    protected override void OnEnabled() => _tower.onRecruitEquipped += CompleteBindedQuest;
    protected override void OnDisabled() => _tower.onRecruitEquipped -= CompleteBindedQuest;
}
