namespace Fenholt.Places;

/// <summary>A mound with a stake in it. Whoever breaks it sees why the stake was there.</summary>
public sealed class HoleBury : Base
{
    public required StagedDestructionObjects _stageDestruction;

    /// <summary>Hidden until the mound breaks, like the stake.</summary>
    public required Body _vampireHead;
    public required Body _stickItem;
    public float _headPower = 3;
    public float _stickPower = 6;

    [Inject(Optional = true)] UserDataAccessService? _data = null;

    /// <summary>There is only one stake.</summary>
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
