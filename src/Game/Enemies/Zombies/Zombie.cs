/*
 * Handles a zombie's damage, wounds and death. ReceiveDamage plays the reaction, lets the base
 * class apply the damage and then picks the wound look from the health that is left. Die draws one
 * of three bursts, and each burst changes the body's look, plays particles, triggers a death
 * animation and raises its own event. DeathBehaviour and Reset form a pair that switches life and
 * leap off and on, while ResetToDefault restores the animator and the looks.
 */
namespace Fenholt.Enemies;

/// <summary>The most common enemy. It dies in one of three ways.</summary>
public class Zombie : Enemy, IKnockable
{
    const string ZOMBIE_BODY_CATEGORY = "Body";
    const string ZOMBIE_HAND_CATEGORY = "Hand";
    const string ZOMBIE_NORMAL_LABEL = "Normal";
    const string ZOMBIE_BLOWN_HEAD_LABEL = "Blew";
    const string ZOMBIE_BLOWN_SIDE_LABEL = "Blew_Side";
    const string ZOMBIE_BLOWN_HAND_LABEL = "Blew_Hand";
    const string WoundCategory = "Wounds";

    public readonly SceneEvent onHeadBlow = [];
    public readonly SceneEvent onSideBlow = [];
    public readonly SceneEvent onHandBlow = [];

    public required LifeSwitch life;
    public required Swift swift;
    public required Leap leap;
    public required Rig body;
    public ParticleSystem[] headBlow = [];
    public ParticleSystem[] sideBlow = [];
    public ParticleSystem[] armBlow = [];
    public required Mass mass;

    ZombieAnimatorControllerNew _zombieAnimator = null!;

    protected override void OnCreated() => _zombieAnimator = Object.GetBelow<ZombieAnimatorControllerNew>(includeInactive: true)!;

    public override bool ReceiveDamage(float dmg, DamageType dmgtype)
    {
        // Further hits on a zombie without health report death again, but cause no event,
        // animation or base call.
        if (Health <= 0) return true;
        onReceiveDamage.Invoke();
        _zombieAnimator.TakeDamage();
        var isDead = base.ReceiveDamage(dmg, dmgtype);
        ShowWounds();
        return isDead;
    }

    public override void Die() => DieOf(World.Random.Range(0, 3) switch
    {
        0 => ExplodeHead,
        1 => ExplodeSide,
        _ => ExplodeHand,
    });

    public void DieOf(Action burst)
    {
        // The base death comes first, so the burst sets its look and animation after it.
        base.Die();
        burst();
    }

    public void ExplodeHead()
    {
        body.SetLook(ZOMBIE_BODY_CATEGORY, ZOMBIE_BLOWN_HEAD_LABEL);
        PlayAll(headBlow);
        _zombieAnimator.Die();
        onHeadBlow.Invoke();
    }

    public void ExplodeSide()
    {
        body.SetLook(ZOMBIE_BODY_CATEGORY, ZOMBIE_BLOWN_SIDE_LABEL);
        PlayAll(sideBlow);
        _zombieAnimator.DieFly();
        onSideBlow.Invoke();
    }

    public void ExplodeHand()
    {
        body.SetLook(ZOMBIE_BODY_CATEGORY, ZOMBIE_BLOWN_HAND_LABEL);
        // This burst changes the hand as well as the body, which is why ResetToDefault restores
        // both categories.
        body.SetLook(ZOMBIE_HAND_CATEGORY, ZOMBIE_BLOWN_HAND_LABEL);
        PlayAll(armBlow);
        _zombieAnimator.Die();
        onHandBlow.Invoke();
    }

    /// <summary>
    /// Only the burst is delayed and run here, without the base death that DieOf adds.
    /// </summary>
    public void ExplodeHeadIn(float sec) => Delay(sec, ExplodeHead);

    /// <summary>Heavy zombies hardly move.</summary>
    public virtual void KnockBack(float force, Vector3 dir) => Movement.KnockBack(force * (1 - mass.ObjectMass / 100), dir);

    public void DeathBehaviour()
    {
        life.SwitchOff();
        swift.KillRapidMove();
        leap.SetIsDead(true);
    }

    public void Reset()
    {
        life.SwitchOn();
        leap.SetIsDead(false);
    }

    protected override void ResetToDefault()
    {
        base.ResetToDefault();
        _zombieAnimator.ResetAnimator();
        body.SetLook(ZOMBIE_BODY_CATEGORY, ZOMBIE_NORMAL_LABEL);
        body.SetLook(ZOMBIE_HAND_CATEGORY, ZOMBIE_NORMAL_LABEL);
    }

    /// <summary>Dead zombies show no wounds, because they have lost parts of their bodies.</summary>
    void ShowWounds()
    {
        // With a default health of 100, 70 left gives the normal look, 50 gives "Hurt" and 20
        // gives "Badly_Hurt". At 0 the first case matches again.
        var label = (Health / _defaultHealth) switch
        {
            > 0.66f or <= 0 => ZOMBIE_NORMAL_LABEL,
            > 0.33f => "Hurt",
            _ => "Badly_Hurt",
        };
        if (body.LookOf(WoundCategory) != label) body.SetLook(WoundCategory, label);
    }

    static void PlayAll(ParticleSystem[] blow)
    {
        foreach (var particles in blow) particles.Play();
    }
}
