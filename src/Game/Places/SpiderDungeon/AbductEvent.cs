namespace Fenholt.Places;

/// <summary>A creature on the ceiling seizes the first pig behind the hero, once a day. The pig is back the next day.</summary>
public sealed class AbductEvent : Component
{
    const float Pull = 2, Digests = 2, RisesIn = 0.5f, Feet = 1.5f;

    static readonly Wait s_look = Wait.Seconds(0.4f);
    static readonly int s_abduct = Animator.HashOf("Abduct");

    public float _timeBeforeAbduction;
    public required LightWeightSpotRange _spot;
    public required Animator _abductAnimator;

    /// <summary>Where the pig is held after it has been seized.</summary>
    public required Transform _abductUnitPoint;

    /// <summary>Follows the pig from above until it is seized.</summary>
    public required Transform _abductAnimParent;
    public readonly SceneEvent onSeized = [];

    Player _player = null!;
    DayMemory _memory = null!;
    UnitObject? _seized;
    bool _abductBegin;

    [Inject]
    void Construct(Player player, DayMemory memory) => (_player, _memory) = (player, memory);

    protected override void OnFirstRun()
    {
        if (_memory.Recall(Object, () => [_seized?.stateData?.Number ?? 0]) is not [> 0 and var number]) return;
        _abductBegin = true;
        // The pigs may be created later in this frame.
        Delay(0, () =>
        {
            _seized = Object.Scene!.FindAll<UnitObject>().Find(pig => pig.stateData?.Number == number);
            if (_seized is not null) Hide(_seized);
        });
    }

    protected override void OnEnabled() => _spot.OnEnter += RegisterParameters;
    protected override void OnDisabled() => _spot.OnEnter -= RegisterParameters;

    public void RegisterParameters()
    {
        if (_abductBegin) return;
        _abductBegin = true;
        StartRoutine(Register());
    }

    IEnumerator<Wait> Register()
    {
        yield return s_look;
        // Waits until a pig follows the hero.
        while (!_spot.CollidedWithObstacle || FirstBehindHero() is null) yield return s_look;
        yield return Wait.For(StartRoutine(Abduction(FirstBehindHero()!)));
    }

    UnitObject? FirstBehindHero() => _player.recruitSystem.BackRecruits is [{ } first, ..] && first.Alive() ? first : null;

    IEnumerator<Wait> Abduction(UnitObject unit)
    {
        _seized = unit;
        _abductAnimator.SetTrigger(s_abduct);
        _player.recruitSystem.Release(unit);
        unit.Movement.FullStop();
        unit.Movement.Enabled = false;
        onSeized.Invoke();
        for (var passed = 0f; passed < _timeBeforeAbduction; passed += World.Time.Delta)
        {
            _abductAnimParent.Position = _abductAnimParent.Position with { X = unit.Position.X };
            yield return Wait.NextFrame;
        }
        var from = unit.Position;
        for (var passed = 0f; passed < Pull + Digests; passed += World.Time.Delta)
        {
            var held = _abductUnitPoint.Position - new Vector3(0, Feet, 0);
            unit.Position = Vector3.Lerp(from, held, MathF.Min(passed / RisesIn, 1));
            yield return Wait.NextFrame;
        }
        Hide(unit);
    }

    static void Hide(UnitObject unit)
    {
        // If the hero has called the pig again during the abduction, it still has a place in the squad.
        unit.BelongTo(null);
        unit.Object.SetActive(false);
    }
}
