namespace Fenholt.Enemies;

public enum VampireState { Live, Lay, Dead }

/// <summary>Blows alone only lay it down; somebody has to drive a stake through it.</summary>
public class Vampire : Enemy
{
    const float HeadTorque = 25;

    static readonly Vector3 s_headImpulse = new(-20, 20, 0);

    /// <summary>Flies off when the hero has finished the vampire.</summary>
    public Body physicsHead = null!;
    public KillVampireInteractionZone _interactionZone = null!;
    public VampireState _vampireState;
    public StateManager stateManager = null!;

    /// <summary>Stays where it has died, until its crypt takes it back.</summary>
    public bool hasCrypt;

    GameManager _gameManager = null!;
    Vector3 _headPlace;
    VampireTransformationToBat? _transformToBat;

    public KillVampireInteractionZone InteractionZone => _interactionZone;
    public VampireState VampireState => _vampireState;
    public UnitDataAccessor Data { get; private set; } = null!;

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    protected override void OnCreated()
    {
        _transformToBat = Get<VampireTransformationToBat>();
        _headPlace = physicsHead.Transform.LocalPosition;
    }

    protected override void OnEnabled()
    {
        DayNightCycle.onDay += TransformToBat;
        // The day is over when the next one breaks.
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

    public override void Die()
    {
        onDie.Invoke();
        FireParticles?.Stop();
        _interactionZone.Object.SetActive(true);
        _vampireState = VampireState.Lay;
        if (!CanBeFinished) _globalObjectPool.GoDown(this);
    }

    /// <summary>Else the night does not wait for it, for it would get up again and again.</summary>
    bool CanBeFinished =>
        _gameManager.Player.Object.GetBelow<VampireKiller>() is { CanKillVampires: true } || Object.Scene!.FindAll<Monk>().Any(static monk => monk.Health > 0);

    /// <summary>For one who gets up again.</summary>
    public void ResetParams()
    {
        (health, armorValue) = (Data.max_hp, Data.armor.value);
        _globalObjectPool.GetUp(this);
    }

    public void SetVampireState(VampireState state)
    {
        if (state == _vampireState) return;
        _vampireState = state;
        if (state != VampireState.Dead) return;
        stateManager.Enabled = false;
        if (!hasCrypt)
        {
            Depart();
            return;
        }
        TellDeath();
        // The next one may lie at the same place.
        _interactionZone.Object.SetActive(false);
    }

    /// <summary>Like new.</summary>
    public void ComeBack()
    {
        ResetToDefault();
        onReturnToPool.Invoke();
        ResetParams();
    }

    public void TransformToBat()
    {
        if (_vampireState == VampireState.Lay) _transformToBat?.TransformAndFly();
    }

    public void ShootHead()
    {
        physicsHead.Object.SetActive(true);
        physicsHead.AddImpulse(s_headImpulse with { X = s_headImpulse.X * movement.Transform.LocalScale.X });
        physicsHead.AddTorque(HeadTorque);
        AnalyticsEvents.VampireKilled();
    }

    protected override void ResetToDefault()
    {
        base.ResetToDefault();
        _vampireState = VampireState.Live;
        physicsHead.Object.SetActive(false);
        (physicsHead.Velocity, physicsHead.Spin) = (Vector3.Zero, 0);
        (physicsHead.Transform.LocalPosition, physicsHead.Transform.LocalAngle) = (_headPlace, 0);
    }
}
