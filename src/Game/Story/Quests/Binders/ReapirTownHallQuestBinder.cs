/*
 * Watches the hall's health in each frame and, once enough is restored, shows the next clips and
 * completes the quest after a pause.
 */
namespace Fenholt.Story;

/// <summary>The quest to repair the town hall.</summary>
public sealed class ReapirTownHallQuestBinder : QuestBinder
{
    const float Pause = 1;

    public required Building _townHall;

    /// <summary>The missing health that is tolerated.</summary>
    public float _offsetValue;

    bool _repaired;

    public override bool IsDone => _townHall.state == Building.State.Idle;
    public override bool IsDue => _townHall.state == Building.State.Repearing;

    public override void Prepare()
    {
        base.Prepare();
        _repaired = false;
    }

    protected override void OnFrame()
    {
        // With maxHp 100 and a tolerance of 5, health 95 is enough.
        if (_repaired || _townHall.integrity.maxHp > _townHall.integrity.health + _offsetValue) return;
        // Set at once, because frames go on during the pause and would repeat the completion.
        _repaired = true;
        ShowNextClips();
        CompleteQuestWithDelay(Pause);
    }
}
