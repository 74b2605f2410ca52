namespace Fenholt.Units;

/// <summary>Damages one unit when a scene event calls it.</summary>
public sealed class UnitObjectDamager : Component
{
    public required UnitObject _unitObject;
    public float _damage = 10;

    public void MakeDamage() => _unitObject.ReceiveDamage(_damage, DamageType.Natural);
}
