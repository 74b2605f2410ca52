/*
 * Takes a projectile from Launch to one of two ends. A trigger contact with an entity deals damage
 * and dismisses it, while the ground is detected by height in OnPhysicsStep, not by collision.
 * OnHitGround only raises an event, so registered callbacks such as Stick decide what happens
 * there. SetStuck keeps the pictures, the turning and the body in the same state.
 */
namespace Fenholt.Actors;

/// <summary>Flies by physics, damages the first entity that it hits, and reports when it reaches the ground.</summary>
public class Projectile : Missile
{
    public readonly SceneEvent OnProjectileHitEntitie = [];
    public readonly SceneEvent OnProjectileHitGround = [];

    public float arrowStuckOffset;
    public float initialDamage;
    public DamageType dmgType;
    public Template? hitParticles;
    public bool TrackMovement = true;

    /// <summary>The pictures of the flying and of the stuck projectile. One of them is active.</summary>
    public List<SceneObject> looks = [];

    protected float _groundValue;
    bool _hitGround, _isStuck;

    public float damage { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        damage = initialDamage;
    }

    protected override void OnPhysicsStep()
    {
        if (TrackMovement) Transform.Angle = Angles.Of(RB.Velocity);
        if (Position.Y <= _groundValue + arrowStuckOffset) OnHitGround();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        // Colliders without an entity are ignored, and the projectile flies on.
        if (!other.TryGet<BaseEntity>(out var entity)) return;
        entity.ReceiveDamage(damage, dmgType);
        ShowHit();
        OnProjectileHitEntitie.Invoke();
        Object.Dismiss();
    }

    public void Launch(Vector3 from, Quaternion direction, float speed)
    {
        _hitGround = false;
        // Restores the flying look and collisions of a projectile that was stuck. For one that was
        // not, the call returns early, so IsKinematic is cleared separately below.
        SetStuck(false);
        RB.IsKinematic = false;
        Transform.Position = new Vector3(from.X, from.Y, 0);
        Transform.Rotation = direction;
        // Needs the rotation set above, because Transform.Right supplies the direction of flight.
        RB.Velocity = Transform.Right * speed;
    }

    public void InitializeGroundValue(float groundValue) => _groundValue = groundValue;
    public void RegisterOnHitProjectile(Action callback) => OnProjectileHitGround.AddListener(callback);

    public virtual void OnHitGround()
    {
        // The height check stays true after landing, so this limits the event to once per launch.
        if (_hitGround) return;
        _hitGround = true;
        OnProjectileHitGround.Invoke();
    }

    /// <summary>Stops where it has landed, and shows its other picture.</summary>
    public void Stick() => SetStuck(true);

    protected void ShowHit()
    {
        if (hitParticles is not null) Object.Scene!.Create(hitParticles, Position);
    }

    void SetStuck(bool isStuck)
    {
        // The pictures are toggled, not set, so a repeated call with the same value would show the
        // wrong one.
        if (isStuck == _isStuck) return;
        _isStuck = isStuck;
        foreach (var look in looks) look.SetActive(!look.Active);
        TrackMovement = !isStuck;
        RB.IsKinematic = isStuck;
        RB.DetectsCollisions = !isStuck;
    }
}

public sealed class CrossbowManProjectile : Projectile;

public sealed class ZombieSpiderProjectile : Projectile;
