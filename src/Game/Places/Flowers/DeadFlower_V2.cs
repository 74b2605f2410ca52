/*
 * Grows from nothing to full size and hurts whoever stays in its trigger, while a visitor's entry
 * sets off the particles and a shake. OnPhysicsStep runs one clock for the whole flower and raises
 * _bites for a single step, which OnTriggerStay reads. Visitors therefore share the rhythm,
 * however long each has stood there.
 */
namespace Fenholt.Places;

/// <summary>Poisons characters that stand in it, pigs more than the hero.</summary>
public sealed class DeadFlower_V2 : Component
{
    public float growTime;
    public float _growSize = 2;
    public required ParticleSystem _attackParticles;

    /// <summary>Damage per second.</summary>
    public float _damageToPlayer = 1;
    public float _damageToUnits = 5;

    PunchRotate _punch = null!;
    float _sinceBite;
    bool _bites;

    public Rig spriteR { get; private set; } = null!;

    protected override void OnCreated()
    {
        _punch = Require<PunchRotate>();
        Transform.LocalScale = Vector3.Zero;
        Transform.ScaleTo(_growSize, growTime);
        spriteR = Object.GetBelow<Rig>()!;
        if (World.Random.Range(0, 101) > 50) spriteR.Transform.LocalScale = new(-1, 1, 1);
    }

    // Bites once a second, because armour lets at least one point of every hit through: many small hits would kill.
    protected override void OnPhysicsStep()
    {
        _sinceBite += World.Time.Delta;
        _bites = _sinceBite >= 1;
        // Subtracting one second instead of resetting keeps the remainder: 1.01 leaves 0.01 for
        // the next bite, so the average stays at one bite a second.
        if (_bites) _sinceBite--;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (IsFriend(other)) Snap();
    }

    protected override void OnTriggerStay(Collider other)
    {
        if (!_bites) return;
        if (other.TryGet<Player>(out var player)) player.ReceiveDamage(_damageToPlayer, DamageType.Natural);
        else if (other.TryGet<UnitObject>(out var unit))
        {
            unit.ReceiveDamage(_damageToUnits, DamageType.Natural);
            // The spawner is looked up among the parents, so a flower planted without one bites
            // without a warning.
            Object.GetAbove<FlowerSpawner_V2>()?.WarnHero();
        }
    }

    public void ChangeSpriteOrder(int order) => spriteR.Order = order;

    public void Snap()
    {
        _attackParticles.Play();
        _punch.StartRotate();
    }

    static bool IsFriend(Collider other) => other.TryGet<Player>(out _) || other.TryGet<UnitObject>(out _);
}
