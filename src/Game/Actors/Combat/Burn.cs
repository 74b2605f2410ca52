namespace Fenholt.Actors;

/// <summary>
/// The fire on a burning object. It is created as a child at the first ignition, deals damage at intervals, darkens the pictures, and goes out unless
/// it is renewed.
/// </summary>
public sealed class Burn : Component
{
    const float CharredOpacity = 0.75f;
    const float CharringShare = 0.25f;

    public float burnTime;
    public float afterBurnTime;

    /// <summary>Seconds between two ticks of damage, despite the name.</summary>
    public float damageInMinutes;
    public float damage;
    public ParticleSystem? burnParticles;
    public PointLight? fireLight;
    public List<PictureRenderer> bodyParts = [];

    Material _burnMaterial = new(SpriteShader.Burn);

    public Timer timer { get; } = new();
    public Timer afterBurnTimer { get; } = new();

    public Action? onTimePassed { get; set; }
    public event Action<float, DamageType>? onDamageTime;
    public Func<float, DamageType, bool>? onDamageTimeFunc { get; set; }

    /// <summary>Sets an object on fire or renews its fire. Returns the fire only if it is new, because its owner subscribes once.</summary>
    public static Burn? Ignite(Component burning, Template template, ParticleSystem flames, Vector3 offset)
    {
        var known = burning.Object.GetBelow<Burn>(includeInactive: true);
        var burn = known ?? burning.Object.Scene!.Create(template, burning.Position + offset, parent: burning.Transform).Require<Burn>();
        burn.SetParticles(flames);
        burn.Enabled = true;
        burn.RenewTime();
        if (known is not null) return null;
        burn.Get<StateManager>()?.Run();
        return burn;
    }

    /// <summary>Sets everything in reach on fire that can burn.</summary>
    public static void SetAlight(ReadOnlySpan<Collider> inReach, Template template, SceneEvent onEach)
    {
        foreach (var collider in inReach)
        {
            if (!collider.TryGet<IBurnable>(out var burnable)) continue;
            burnable.Burn(template);
            onEach.Invoke();
            burnable.IsBurning = true;
        }
    }

    protected override void OnEnabled()
    {
        if (Transform.Parent is { } burning) bodyParts = burning.Object.GetAllBelow<PictureRenderer>();
        burnParticles?.Play();
        if (fireLight is not null) fireLight.Enabled = true;
        _burnMaterial = new Material(SpriteShader.Burn);
        foreach (var part in bodyParts) part.Material = _burnMaterial;
    }

    public void RenewTime() => timer.Restart();

    public void SetSize(float size)
    {
        if (burnParticles is not null) burnParticles.Transform.LocalScale = new Vector3(size);
    }

    public void SetParticles(ParticleSystem externalBurnParticles) => burnParticles = externalBurnParticles;

    public void DisableBurningVisuals()
    {
        _burnMaterial.Opacity = 0;
        burnParticles?.Stop();
        if (fireLight is not null) fireLight.Enabled = false;
    }

    internal void CharBodyParts()
    {
        var share = Math.Clamp(timer.ElapsedTime / burnTime * CharringShare, 0, 1);
        _burnMaterial.Opacity += (CharredOpacity - _burnMaterial.Opacity) * share;
    }

    internal void DealDamage()
    {
        onDamageTime?.Invoke(damage, DamageType.Natural);
        onDamageTimeFunc?.Invoke(damage, DamageType.Natural);
    }
}
