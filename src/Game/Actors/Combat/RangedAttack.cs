/*
 * Turns a target or a point into a launched projectile: ShootAt rotates initialPoint to the
 * calculated angle, then CreateProjectileAndSetStats creates the shot and hands it ground height,
 * damage and launch force. TryShoot uses the stored target and Shoot a given one. Both raise
 * OnStartShoot before they aim, so a listener such as RangedAttackGroundLevel can still set the
 * ground value for this very shot.
 */
namespace Fenholt.Actors;

/// <summary>Shoots at its current target, at the angle that hits it.</summary>
public class RangedAttack : Attack
{
    public ArrowContainer? arrowContainer;
    public Template? projectile;
    public Transform initialPoint = null!;
    public float shootForce;
    public float forceMagnifier = 1;
    public float scatterValue;
    public AngleType angleType;
    public Vector2 targetOffset;
    public bool autoAssignGroundValue = true;

    Transform? _target;
    float _groundValue;
    Container _diContainer = null!;

    public event Action? OnStartShoot;
    public bool HasTarget => _target.Alive();

    [Inject]
    void Construct(Container diContainer) => _diContainer = diContainer;

    protected override void OnEnabled()
    {
        if (autoAssignGroundValue) _groundValue = Position.Y;
    }

    public Transform? GetTarget() => _target;

    public void SetTarget(Transform? target)
    {
        // A target that is not alive is ignored and the old one stays, so use ClearTarget to drop
        // it.
        if (target.Alive()) _target = target;
    }

    public void ClearTarget() => _target = null;
    public void SetGroundValue(float value) => _groundValue = value;
    public bool AngleTypeCheck(AngleType type) => type == angleType;
    public void ChangeAngleType(AngleType type) => angleType = type;

    public void TryShoot()
    {
        OnStartShoot?.Invoke();
        if (_target.Alive()) ShootAt(_target.Position);
    }

    public void Shoot(Vector3 targetPosition)
    {
        OnStartShoot?.Invoke();
        ShootAt(targetPosition);
    }

    public void Shoot(Transform target) => Shoot(target.Position);

    public void CreateProjectileAndSetStats()
    {
        // The container's current arrow replaces the field for good, so the last arrow remains the
        // fallback when the container has none.
        projectile = arrowContainer?.CurrentArrow ?? projectile;
        if (projectile is null) return;
        var shot = _diContainer.Create(projectile, Position).Require<Projectile>();
        shot.InitializeGroundValue(_groundValue);
        shot.damage = (Damage + BuffedDamage) * (arrowContainer?.DamageFactor ?? 1);
        shot.dmgType = DmgType;
        // Scatter is added before the factor: force 20, scatter 2 and factor 1.5 give 27 to 33.
        shot.Launch(initialPoint.Position, initialPoint.Rotation,
            (shootForce + World.Random.Range(-scatterValue, scatterValue)) * forceMagnifier);
    }

    void ShootAt(Vector3 position)
    {
        var aim = position + new Vector3(targetOffset, 0);
        Ballistics.CalculateAngle(initialPoint.Position, aim, shootForce, out var angle, angleType);
        initialPoint.Rotation = Angles.TurnZ(angle);
        CreateProjectileAndSetStats();
    }
}
