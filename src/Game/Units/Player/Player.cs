namespace Fenholt.Units;

/// <summary>
/// The hero that the player controls. His record gives him his numbers and, once a set, a second life. While that life is on offer, he is not dead
/// and cannot be hurt.
/// </summary>
public sealed class Player : BaseEntity, IDrumBuffable, IHears<SaveStateEvent>
{
    const float _DELAY_BEFORE_TIME_TO_ZERO_ON_DEAD = 2;
    const float Dead = -1;
    const float ImmortalAfterRevive = 5;

    /// <summary>Healing is announced again only after this pause, because a bonfire heals in every frame.</summary>
    const float HealingPause = 2;

    const float PauseBetweenWarnings = 3;

    /// <summary>Raised when he drinks a potion, or when a bonfire starts to heal him.</summary>
    public readonly SceneEvent onHealed = [];

    /// <summary>Raised when he is hit while an enemy stands behind him, where he does not strike.</summary>
    public readonly SceneEvent onHitFromBehind = [];

    public Movement movement = null!;
    public Collider _playerCollider = null!;
    public Animator animator { get; set; } = null!;
    public PlayerMeleeAttack attack = null!;
    public EnduranceController _enduranceController = null!;
    public RecruitmentSystem _recruitmentSys = null!;
    public VirtualCamera PlayerCamera { get; set; } = null!;
    public PlayerDamageLevel[] _damageLevels = [];
    public DeathBeahaviour[] deathVariants = [];

    /// <summary>Parts that fly off when he dies.</summary>
    public Body[] explodingParts = [];

    public LightWeightSpotRange? danger;

    /// <summary>Shown while he is immortal.</summary>
    public SceneObject? halo;

    float _passiveRegenTimer;
    double _healedAt = double.NegativeInfinity, _warnedAt = double.NegativeInfinity;
    bool _awaitsRevive;
    DeathBeahaviour? _fallen;
    HeroDataAccessor? _heroData;
    DayArgs? _dayFullData;
    GameEventBus? _gameEventBus;
    BuffNearMCUpgrade? _buffUpg;

    public CharacterStats stats { get; private set; } = new();

    /// <summary>Whether he can be revived without paying, however often he dies.</summary>
    public bool RisesAgain { get; set; }

    public string heroId { get; } = DataStrings.Hero.Warrior;
    public bool InDungeon => Position.Y != GameManager.groundLevel;

    /// <summary>Whether enemies are close. Conversations have to wait then.</summary>
    public bool EnemiesNear => danger is { CollidedWithObstacle: true };

    /// <summary>Whether he can finish off a vampire himself.</summary>
    public bool HasStake => Object.GetBelow<VampireKiller>() is { CanKillVampires: true };

    /// <summary>Whether he is going through a door.</summary>
    public bool Transitioning { get; private set; }

    public RecruitmentSystem recruitSystem
    {
        get
        {
            if (_recruitmentSys is null) Log.Error("Player's recruitment sys is null. Please assign");
            return _recruitmentSys!;
        }
    }

    protected override void OnFrame()
    {
        _passiveRegenTimer += World.Time.Delta;
        if (_passiveRegenTimer < 1 || Health <= 0) return;
        _passiveRegenTimer = 0;
        GainHealth(stats.regen);
    }

    protected override void OnDisabled()
    {
        if (_buffUpg is not null) _buffUpg.onUpgrade -= EnableBuffAura;
        stats.onChange -= ApplyStatsValues;
    }

    public void Init(DayArgs dayFullData, UpgradesManager upgradesManager, GameEventBus gameEventBus, HeroDataAccessor heroData)
    {
        (_dayFullData, _gameEventBus, _heroData) = (dayFullData, gameEventBus, heroData);
        _buffUpg = upgradesManager.CheckForUpgrade<BuffNearMCUpgrade>();
        if (_buffUpg is { isUpgraded: true }) EnableBuffAura();
        else if (_buffUpg is not null) _buffUpg.onUpgrade += EnableBuffAura;
        InitializeStats(heroData.stats);
        Position = Position with { X = heroData.posX };
        gameEventBus.Register(this);
    }

    public void InitializeStats(CharacterStats heroStats)
    {
        stats = heroStats;
        // A record without health means full health, so that no day starts with a dead hero.
        Health = _heroData is { hp: > 0 } saved ? saved.hp : stats.maxhealth;
        attack.Initialize(stats);
        ApplyStatsValues();
        stats.onChange += ApplyStatsValues;
    }

    public void ApplyStatsValues()
    {
        animator.SetFloat("AttackSpeed", 1 / stats.attack_speed);
        attack.ApplyStats();
        armorValue = stats.armorSum;
        MaxHealth = stats.maxhealth;
    }

    public void EnableBuffAura()
    {
        if (Object.GetBelow<BuffApplier>(includeInactive: true) is { } aura) aura.Object.SetActive(true);
        else Log.Error("There is no BuffApplier in Player's children objects");
    }

    public override bool ReceiveDamage(float damage, DamageType type)
    {
        if (IsImmortal || _awaitsRevive) return false;
        if (Health <= 0) return true;

        var left = Health - Reduced(damage, type);
        if (left > 0)
        {
            Health = left;
            SetDamageLevel(Health / stats.maxhealth);
            onReceiveDamage.Invoke();
            WarnOfBack();
            return false;
        }
        _awaitsRevive = true;
        Fall();
        SendLooseDueToPlayerDieEvent();
        if (checkIfPreventDeathAwailable()) return false;
        _awaitsRevive = false;
        Health = Dead;
        Die();
        return true;
    }

    /// <summary>Restores health and endurance. Endurance is restored even if he is not hurt.</summary>
    public override void Heal(float amount)
    {
        _enduranceController.EnduranceProgress.Recover();
        var isHurt = Health < stats.maxhealth;
        if (!isHurt) StopHealing();
        else if (healParticles is { IsPlaying: false } particles) particles.Play();
        if (amount >= 1 || isHurt && World.Time.Now - _healedAt > HealingPause) onHealed.Invoke();
        if (isHurt) _healedAt = World.Time.Now;
        GainHealth(amount);
    }

    public void StopHealing() => healParticles?.Stop();

    public void HealthBuff(float amount) => GainHealth(amount);

    public override void Die()
    {
        AnalyticsEvents.PlayerDeath(World.Scenes.Find<PlayTimeManager>());
        _playerCollider.Enabled = false;
        movement.FullStop();
        Fall();
        StartRoutine(ToZeroTimeScaleWithDelay(_DELAY_BEFORE_TIME_TO_ZERO_ON_DEAD));
    }

    public void ExplodeBody()
    {
        foreach (var part in explodingParts)
        {
            part.Object.SetActive(true);
            part.AddImpulse(new Vector3(World.Random.Range(-1f, 1f) * 25, 25, 0));
            part.AddTorque(5);
        }
    }

    /// <summary>Hides the lost parts when he gets up again.</summary>
    public void GatherParts()
    {
        foreach (var part in explodingParts) part.Object.SetActive(false);
    }

    public void SendLooseDueToPlayerDieEvent() =>
        _gameEventBus?.PostEvent(new LooseLevelRulePassedEvent(LooseType.PlayerDied, World.Clock.GetLocalNow().DateTime, this));

    /// <summary>Revives him with half of his health, and makes him immortal for a few seconds.</summary>
    public void RecoverHalfHp()
    {
        _awaitsRevive = false;
        _fallen?.TakeBack();
        _fallen = null;
        animator.Play("GetUp");
        _enduranceController.EnduranceProgress.Recover();
        Health = stats.maxhealth / 2;
        SetDamageLevel(0.5f);
        StartRoutine(TemporaryImmortality(ImmortalAfterRevive));
    }

    /// <summary>Whether he can still be revived.</summary>
    public bool checkIfPreventDeathAwailable() => RisesAgain || _dayFullData?.setTry is { revived_by_add: false };

    public IEnumerator<Wait> TemporaryImmortality(float seconds)
    {
        IsImmortal = true;
        halo?.SetActive(true);
        yield return Wait.Seconds(seconds);
        halo?.SetActive(false);
        IsImmortal = false;
    }

    public void SetDamageLevel(float fraction)
    {
        foreach (var part in _damageLevels)
        {
            try { part.ApplyLevel(fraction); }
            catch (Exception error) { Log.Error($"Hero set damage level error: {error.Message}"); }
        }
    }

    public void SetTransitioning(bool value) => Transitioning = value;

    public void OnEvent(SaveStateEvent message)
    {
        if (_heroData is null) return;
        _heroData.posX = InDungeon ? Room.WayUpFrom(this) : Position.X;
        // A hero who has died and is not revived starts the next attempt with full health.
        _heroData.hp = _awaitsRevive || Health <= 0 ? stats.maxhealth : Health;
    }

    // Plays the hero's fall, also if he may still be revived.
    void Fall()
    {
        if (_fallen is not null || deathVariants.Length == 0) return;
        _fallen = deathVariants[World.Random.Range(0, deathVariants.Length)];
        _fallen.StartAction();
    }

    void WarnOfBack()
    {
        if (World.Time.Now - _warnedAt < PauseBetweenWarnings || !attack.HasFoeBehind) return;
        _warnedAt = World.Time.Now;
        onHitFromBehind.Invoke();
    }

    void GainHealth(float amount)
    {
        if (Health < stats.maxhealth) Health = MathF.Min(Health + amount, stats.maxhealth);
        SetDamageLevel(Health / stats.maxhealth);
    }

    /// <summary>Waits in real time, because the defeat has stopped game time. The end of the scene removes the hold.</summary>
    IEnumerator<Wait> ToZeroTimeScaleWithDelay(float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        World.Time.Hold(this);
        foreach (var sound in Object.Scene!.FindAll<AudioSource>())
            if (sound.Loop && sound.Get<GlobalAudio>() is null)
                sound.Stop();
    }
}
