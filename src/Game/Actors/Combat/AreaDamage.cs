/*
 * Hurts and throws enemies whose colliders enter its box. ActivateArea enables the box and starts
 * the timer, OnFrame advances it, and DeactivateArea switches off both box and object. To use the
 * area again, the caller has to activate the object itself, since ActivateArea does not.
 */
namespace Fenholt.Actors;

/// <summary>An explosion: for one second it damages every enemy that enters it, and throws the enemy away from the centre.</summary>
public class AreaDamage : Component
{
    protected const float DEACTIVATE_TIME = 1;

    public float damage;
    public DamageType dmg_type;
    public float knockbackForce;
    public (float Min, float Max) knockbackRandomMinMax = (1, 1);
    /// <summary>
    /// A factor on the random force, not a force of its own: 2 with a force of 5 gives 10 upwards.
    /// </summary>
    public float upwardForce;

    protected readonly Timer lastTimer = new();

    public BoxCollider BoxCol { get; private set; } = null!;

    protected override void OnCreated() => BoxCol = Require<BoxCollider>();

    protected override void OnFrame()
    {
        lastTimer.Evaluate(World.Time.Delta);
        if (lastTimer.ElapsedTime >= DEACTIVATE_TIME) DeactivateArea();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!other.TryGet<Enemy>(out var enemy)) return;
        enemy.ReceiveDamage(damage, dmg_type);
        // An enemy without a Movement above its collider, or without a Leap beside that, is only
        // damaged.
        if (other.Object.GetAbove<Movement>() is { } movement && movement.TryGet<Leap>(out var leap)) Throw(leap);
    }

    public void Init(CombatParamsDataAccessor combat_params)
    {
        damage = combat_params.damage;
        dmg_type = parseDataStringToDamageType(combat_params.type);
    }

    public virtual void ActivateArea()
    {
        BoxCol.Enabled = true;
        lastTimer.Start();
    }

    public void DeactivateArea()
    {
        Object.SetActive(false);
        BoxCol.Enabled = false;
        lastTimer.Stop();
    }

    void Throw(Leap leap)
    {
        var force = knockbackForce * World.Random.Range(knockbackRandomMinMax.Min, knockbackRandomMinMax.Max);
        // The sideways part grows with the distance from the centre: at a force of 2, an enemy 1.5
        // to the left gets -3.
        leap.StartLeap(new Vector3((leap.Position.X - Position.X) * force, upwardForce * force, 0));
    }
}
