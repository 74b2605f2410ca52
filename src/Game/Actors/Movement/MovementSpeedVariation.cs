namespace Fenholt.Actors;

/// <summary>Keeps the squad from marching in step: the speed of each member varies, and members that fall behind hurry.</summary>
public sealed class MovementSpeedVariation : Component
{
    const float FarFromHero = 3;

    /// <summary>The lowest speed, as a fraction of the hero's, so that no member falls behind during a long walk.</summary>
    const float Slowest = 0.6f;

    /// <summary>Seconds between two changes of speed.</summary>
    public float time;

    readonly Timer _speedTimer = new();
    Movement _move = null!;
    UnitObject _recruit = null!;
    GameManager _gameManager = null!;

    Movement CharacterMovement => _gameManager.Player.Require<Movement>();

    [Inject]
    void Construct(GameManager gameManager) => _gameManager = gameManager;

    protected override void OnCreated()
    {
        _move = Require<Movement>();
        _recruit = Object.GetBelow<UnitObject>(includeInactive: true)!;
        _speedTimer.Start();
    }

    protected override void OnEnabled() => _move.OnReachedDestination.AddListener(TakeHeroesPace);
    protected override void OnDisabled() => _move.OnReachedDestination.RemoveListener(TakeHeroesPace);

    protected override void OnFrame()
    {
        // Standing units keep their speed, because it would become lower and lower during a long rest.
        if (!_recruit.Occupied || _move.Direction == MovementDirection.Stand) return;
        _speedTimer.Evaluate(World.Time.Delta);
        if (_speedTimer.ElapsedTime < time) return;
        _move.SetMaxSpeed(DrawSpeed());
        _speedTimer.Restart();
    }

    float DrawSpeed()
    {
        var (chance, hero) = (World.Random, CharacterMovement.MaxSpeed);
        var jittered = _move.MaxSpeed + chance.Range(-0.5f, 0.5f);
        var isFar = Vector3.Distance(_recruit.Position, CharacterMovement.Position) >= FarFromHero;
        var speed = isFar ? hero + chance.Range(0.5f, 1) : jittered;
        return MathF.Max(speed + chance.Range(jittered > hero ? -2.5f : -1, 0), Slowest * hero);
    }

    void TakeHeroesPace()
    {
        if (_recruit.Occupied) _move.InheritSpeedFrom(CharacterMovement);
    }
}
