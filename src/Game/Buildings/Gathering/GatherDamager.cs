namespace Fenholt.Buildings;

/// <summary>A part that is broken to pieces. Any number of units can work on it at once.</summary>
public sealed class GatherDamager : GatherRes
{
    public bool _dropResource;
    public required DamageableObject _damageableObject;

    public override bool Occupied { get => false; set { } }

    protected override void OnEnabled() => _damageableObject.Dead.AddListener(Break);
    protected override void OnDisabled() => _damageableObject.Dead.RemoveListener(Break);

    public override void AddProgress(float value)
    {
        progress += value;
        _damageableObject.DealDamage(value);
    }

    internal override void GoOnFrom(float progress) => AddProgress(progress);

    void Break(DamageableObject broken)
    {
        progress = 0;
        if (_dropResource) DropResource();
        Enabled = false;
    }
}
