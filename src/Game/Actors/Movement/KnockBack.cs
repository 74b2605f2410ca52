namespace Fenholt.Actors;

/// <summary>Pushes back the first target that each swing of the attack on the same object hits.</summary>
public class KnockBack : Component
{
    public float knockForce;

    readonly List<IKnockable> _knockables = [];

    protected override void OnEnabled() => Require<MeleeAttack>().OnBoxDisabled += EndSwing;
    protected override void OnDisabled() => Require<MeleeAttack>().OnBoxDisabled -= EndSwing;

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.TryGet<IKnockable>(out var knockable)) return;
        if (_knockables.Count == 0) knockable.KnockBack(knockForce, Transform.Right * Transform.Scale.X);
        _knockables.Add(knockable);
    }

    protected void EndSwing() => _knockables.Clear();
}
