namespace Fenholt.Places;

/// <summary>A mound with a stake in it. Destroying it reveals the stake and the vampire's head below.</summary>
public sealed class HoleBury : Base
{
    public required StagedDestructionObjects _stageDestruction;

    /// <summary>Hidden until the mound is destroyed, like the stake.</summary>
    public required Body _vampireHead;
    public required Body _stickItem;
    public float _headPower = 3;
    public float _stickPower = 6;

    [Inject(Optional = true)] UserDataAccessService? _data = null;

    /// <summary>There is only one stake, so the mound disappears once the hero has it.</summary>
    protected override void OnFirstRun()
    {
        if (_data is not null && new StoryProgress(_data).HasStake) Object.SetActive(false);
    }

    public override void DealDamage(float dmg)
    {
        base.DealDamage(dmg);
        _stageDestruction.PlayBrokeSound();
        _stageDestruction.ChangeVisualDependOnHP(HealthShare);
    }

    public override void Destroy()
    {
        _vampireHead.FlingOut(_headPower);
        _stickItem.FlingOut(_stickPower);
        base.Destroy();
    }
}
