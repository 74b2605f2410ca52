/*
 * Splits a throw into two steps: using a grenade item only starts the animation, and LaunchGrenade
 * later creates the body, pushes it and tells the callbacks.
 */
namespace Fenholt.Units;

/// <summary>Throws the hero's grenades. The throwing clip decides when a grenade leaves his hand.</summary>
public sealed class GrenadeSpawner : Component
{
    public required Template grenadeObject;
    public float angle = 45;
    public float throwForce;
    public float torque;
    public required ExpendableItem grenades;
    public required PlayerAnimatorController animatorController;

    Movement _playerMove = null!;
    Action? _onGrenadeThrow;

    protected override void OnCreated() => _playerMove = Object.GetAbove<Movement>()!;
    protected override void OnEnabled() => grenades.onUse += InitiateLaunch;
    protected override void OnDisabled() => grenades.onUse -= InitiateLaunch;

    public void AddCallBackOnGrenadeThrow(Action callback) => _onGrenadeThrow += callback;
    public void RemoveCallBackOnGrenadeThrow(Action callback) => _onGrenadeThrow -= callback;

    public void InitiateLaunch() => animatorController.ThrowGrenade();

    public void LaunchGrenade()
    {
        var grenade = Object.Scene!.Create(grenadeObject, Position).Require<Body>();
        // The angle is in degrees above the horizontal: 45 gives about 0.71 for both parts, 60
        // gives 0.87 up and 0.5 ahead.
        var (rise, ahead) = MathF.SinCos(angle * MathF.PI / 180);
        var side = MathF.Sign(_playerMove.Transform.LocalScale.X);
        // The hero's speed adds to the force in both directions, so a running throw also goes
        // higher. A negative X scale mirrors push and spin.
        grenade.AddImpulse(new Vector3(ahead * side, rise, 0) * (throwForce + _playerMove.CurrentSpeed));
        grenade.AddTorque(torque * side);
        _onGrenadeThrow?.Invoke();
    }
}
