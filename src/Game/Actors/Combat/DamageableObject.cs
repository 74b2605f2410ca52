namespace Fenholt.Actors;

public enum DeathAction { Nothing, Disable, Destroy }

/// <summary>The health of a prop: a grave, a field of dead flowers, a heap.</summary>
public class DamageableObject : Component
{
    /// <summary>Raised with the health that was actually lost.</summary>
    public readonly SceneEvent<float> Damaged = [];
    public readonly SceneEvent<DamageableObject> Dead = [];

    public float startHealth;
    public DeathAction deathAction = DeathAction.Destroy;

    public float Health { get; set; }

    protected override void OnFirstRun() => HealCompletely();

    public void HealCompletely() => Health = startHealth;

    public virtual void DealDamage(float dmg)
    {
        if (Health <= 0) return;
        var before = Health;
        Health = MathF.Max(before - dmg, 0);
        Damaged.Invoke(before - Health);
        if (Health > 0) return;
        Dead.Invoke(this);
        if (deathAction == DeathAction.Destroy) Object.Destroy();
        else if (deathAction == DeathAction.Disable) Object.SetActive(false);
    }
}
