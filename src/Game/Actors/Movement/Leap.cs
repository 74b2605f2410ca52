namespace Fenholt.Actors;

/// <summary>Throws a character through the air. If it is alive, it walks on where it lands.</summary>
public sealed class Leap : Component
{
    const float GravityInAir = 3000;

    CustomGravity _gravity = null!;
    Body _rb = null!;
    Movement _move = null!;
    EnemyAIBehaviourModifier? _guide;
    bool _inAir;
    bool _isDead;

    protected override void OnCreated()
    {
        _gravity = Require<CustomGravity>();
        _rb = Require<Body>();
        _move = Require<Movement>();
    }

    protected override void OnFrame()
    {
        if (_move.Enabled || !_inAir || Position.Y >= _move.YOffset) return;
        if (!_isDead)
        {
            _move.Enabled = true;
            _guide?.Enabled = true;
        }
        Land();
    }

    protected override void OnDisabled() => Land();

    public void StartLeap(Vector3 direction)
    {
        // This component disables itself when the character cannot walk, so remember to enable it after the landing.
        if (Get<EnemyAIBehaviourModifier>() is { Enabled: true } guide) _guide = guide;
        _move.Enabled = false;
        _gravity.SetGravity(GravityInAir);
        _rb.AddImpulse(direction);
        _inAir = true;
    }

    public void SetIsDead(bool value) => _isDead = value;

    void Land()
    {
        _inAir = false;
        _guide = null;
        _gravity.SetGravity(0);
        _rb.Velocity = Vector3.Zero;
    }
}
