namespace Fenholt.Practice;

/// <summary>Hurts one unit when a scene's event asks for it.</summary>
public sealed class UnitObjectDamager : Component
{
    /// <summary>None: the first pig of the village.</summary>
    public UnitObject? _unitObject;
    public float _damage = 10;

    [ButtonMethod("Hurt the first pig")]
    public void MakeDamage() => (_unitObject.Alive() ? _unitObject : Object.Scene!.Find<UnitObject>())?.ReceiveDamage(_damage, DamageType.Natural);
}
