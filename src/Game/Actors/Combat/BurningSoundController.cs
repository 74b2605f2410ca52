namespace Fenholt.Actors;

/// <summary>Keeps the shared sound of fire playing while this fire deals damage.</summary>
public sealed class BurningSoundController : Component
{
    /// <summary>A burning prop. Null if the component listens to the fire itself.</summary>
    public BurnableDamageSource? burnableObject;
    public Burn? fire;

    CommonAudioManager? _commonAudioManager;

    [Inject(Optional = true)]
    public void Construct(CommonAudioManager? commonAudioManager) => _commonAudioManager = commonAudioManager;

    protected override void OnEnabled()
    {
        burnableObject?.DamageDealedEvent.AddListener(Hear);
        if (fire is not null) fire.onDamageTime += Hear;
    }

    protected override void OnDisabled()
    {
        burnableObject?.DamageDealedEvent.RemoveListener(Hear);
        if (fire is not null) fire.onDamageTime -= Hear;
    }

    void Hear(float damage) => _commonAudioManager?.ContinueSoundPlaying(Position);
    void Hear(float damage, DamageType type) => Hear(damage);
}
