namespace Fenholt.Places;

/// <summary>A mound with a stake in it. Whoever breaks it sees why the stake was there.</summary>
public sealed class HoleBury : Base
{
    public StagedDestructionObjects _stageDestruction = null!;

    /// <summary>Hidden until the mound breaks, like the stake.</summary>
    public Body _vampireHead = null!;
    public Body _stickItem = null!;
    public float _headPower = 3;
    public float _stickPower = 6;

    public override void DealDamage(float dmg)
    {
        base.DealDamage(dmg);
        _stageDestruction.PlayBrokeSound();
        _stageDestruction.ChangeVisualDependOnHP(HealthShare);
    }

    public override void Destroy()
    {
        Fling(_vampireHead, _headPower);
        Fling(_stickItem, _stickPower);
        base.Destroy();
    }

    static void Fling(Body thing, float power)
    {
        // It outlives the mound below which it lay.
        thing.Transform.SetParent(null);
        thing.Object.SetActive(true);
        thing.AddImpulse(new Vector3(power, 0, 0));
        thing.AddTorque(power);
    }
}
