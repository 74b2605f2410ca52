namespace Fenholt.Enemies;

public enum VampireState { Live, Lay, Dead }

/// <summary>
/// Damage only knocks it down. It gets up again after a while, unless sunrise is near or a character
/// drives a stake through it.
/// </summary>
public class Vampire : Enemy, IHears<WinRulePassedEvent>
{
    const float HeadTorque = 25;

    static readonly Vector3 s_headImpulse = new(-20, 20, 0);

    public required LifeSwitch life;
    public required VampireAnimationController vampireAnimator;

    /// <summary>Flies off when the hero kills the vampire.</summary>
    public required Body physicsHead;
    public KillVampireInteractionZone InteractionZone { get; set; } = null!;

    /// <summary>A vampire with a crypt stays on the ground until the crypt wakes or resets it.</summary>
    public bool hasCrypt;

    GameManager _gameManager = null!;
    Vector3 _headPlace;
    VampireTransformationToBat? _transformToBat;
    bool _isDayWon;

    public VampireState VampireState { get; private set; }
    public UnitDataAccessor Data { get; private set; } = null!;

    /// <summary>If false, the night does not wait for this vampire, because it would get up again and again.</summary>
    bool CanBeFinished => HeroHasStake || Object.Scene!.FindAll<Monk>().Any(static monk => monk.Health > 0);

    bool HeroHasStake => _gameManager.Player.Object.GetBelow<VampireKiller>() is { CanKillVampires: true };

    [Inject]
    void Construct(GameManager gameManager, GameEventBus events)
    {
        _gameManager = gameManager;
        events.Register(this);
    }

    protected override void OnCreated()
    {
        _transformToBat = Get<VampireTransformationToBat>();
        _headPlace = physicsHead.Transform.LocalPosition;
    }

    protected override void OnEnabled()
    {
        DayNightCycle.onDay += TransformToBat;
        // A night that is won at dawn ends before the next day begins.
        DayNightCycle.onMorning += TransformToBat;
    }

    protected override void OnDisabled()
    {
        DayNightCycle.onDay -= TransformToBat;
        DayNightCycle.onMorning -= TransformToBat;
    }

    protected override void OnFirstRun()
    {
        base.OnFirstRun();
        CheckHealth();
    }

    public override void InitializeEnemy(UnitDataAccessor data)
    {
        base.InitializeEnemy(data);
        Data = data;
    }

    public override void Die() => SetVampireState(VampireState.Lay);

    public void SetVampireState(VampireState state)
    {
        if (state == VampireState) return;
        VampireState = state;
        switch (state)
        {
            case VampireState.Lay: Fall(); break;
            case VampireState.Live: Rise(); break;
            case VampireState.Dead: End(); break;
        }
    }

    /// <summary>Does nothing if the vampire is not on the ground, or if the day is won.</summary>
    public void GetUp()
    {
        if (VampireState != VampireState.Lay || _isDayWon) return;
        SetVampireState(VampireState.Live);
        vampireAnimator.GetUp();
    }

    public void OnEvent(WinRulePassedEvent message) => _isDayWon = true;

    public void ResetParams() => (Health, armorValue) = (Data.max_hp, Data.armor.value);

    /// <summary>Restores the vampire for the next visit to its crypt.</summary>
    public void ComeBack()
    {
        ResetToDefault();
        onReturnToPool.Invoke();
        ResetParams();
        _globalObjectPool.GetUp(this);
    }

    public void TransformToBat()
    {
        if (VampireState == VampireState.Lay) _transformToBat?.TransformAndFly();
    }

    public void ShootHead()
    {
        physicsHead.Object.SetActive(true);
        physicsHead.AddImpulse(s_headImpulse with { X = s_headImpulse.X * Movement.Transform.LocalScale.X });
        physicsHead.AddTorque(HeadTorque);
        AnalyticsEvents.VampireKilled();
    }

    protected override void ResetToDefault()
    {
        base.ResetToDefault();
        VampireState = VampireState.Live;
        CloseZone();
        physicsHead.Object.SetActive(false);
        (physicsHead.Velocity, physicsHead.Spin) = (Vector3.Zero, 0);
        (physicsHead.Transform.LocalPosition, physicsHead.Transform.LocalAngle) = (_headPlace, 0);
        vampireAnimator.Object.SetActive(true);
        vampireAnimator.ResetAnimator();
    }

    void Fall()
    {
        onDie.Invoke();
        FireParticles?.Stop();
        Movement.FullStop();
        Movement.Enabled = life.collider.Enabled = false;
        InteractionZone.Object.SetActive(true);
        if (!CanBeFinished) _globalObjectPool.GoDown(this);
        // A reminder, because the night does not end while this vampire is not staked.
        else if (HeroHasStake && _gameManager.Player.InDungeon == hasCrypt) Aside.Say(this, Phrase.Of("hero.stake-it"));
    }

    // An event of the clip enables its movement again.
    void Rise()
    {
        ResetParams();
        _globalObjectPool.GetUp(this);
        life.collider.Enabled = true;
        CloseZone();
        onReset.Invoke();
    }

    void End()
    {
        life.machine.Enabled = false;
        // Removes the hint to use the stake.
        InteractionZone.DeadVampireInteractable.Object.SetActive(false);
        if (hasCrypt)
        {
            TellDeath();
            // Another vampire may fall at the same place.
            InteractionZone.Object.SetActive(false);
        }
        else Depart();
    }

    /// <summary>Hides the zone and prepares it for the vampire's next fall.</summary>
    void CloseZone()
    {
        InteractionZone.Enabled = true;
        InteractionZone.DeadVampireInteractable.Object.SetActive(true);
        InteractionZone.Object.SetActive(false);
    }
}
