/*
 * Counts the days a unit survives and turns them into ranks that add health and set the damage.
 * Each passed day goes through AdvanceRank, which writes both numbers to the unit's record.
 * OnFirstRun reads them back, so the unit must have its record by then.
 */
namespace Fenholt.Units;

/// <summary>Units become stronger after surviving enough days. Their records count the days.</summary>
public sealed class UnitsRank : Component, IHears<WinRulePassedEvent>
{
    const string Header = "rank";

    public ParticleSystem? _rankUpVFX;
    public int _daysForRank = 5;
    public int _maxRank = 5;
    public float _healthValue = 30;

    /// <summary>Replaces the damage in the balance table when the unit has a rank.</summary>
    public float _damageValue = 3;

    UnitObject _unit = null!;
    /// <summary>
    /// Days since the last rank. The record holds them before the rank: "3 2" means three days at
    /// rank 2.
    /// </summary>
    int _daysAdvanced;

    public int CurrentRank { get; private set; }

    [Inject]
    void Construct(GameEventBus eventBus) => eventBus.Register(this);

    protected override void OnCreated() => _unit = Require<UnitObject>();

    protected override void OnFirstRun()
    {
        if (_unit.stateData is not { } record || !record.state_arguments.TryGetValue(Header, out var saved)) return;
        if (saved.Split(' ') is not [var days, var rank, ..] || !int.TryParse(days, out _daysAdvanced) || !int.TryParse(rank, out var reached)) return;
        CurrentRank = Math.Clamp(reached, 0, _maxRank);
        if (CurrentRank == 0) return;
        var health = _unit.MaxHealth + CurrentRank * _healthValue;
        // Reads the saved health again, since Restore capped it at the maximum without ranks. With
        // a maximum of 100, rank 2 and 150 saved, this passes 150 of 160.
        _unit.InitHealth(record.hp > 0 ? MathF.Min(record.hp, health) : health, health);
        SetDamage();
    }

    public void OnEvent(WinRulePassedEvent message)
    {
        if (IsActiveAndEnabled && _unit.Health > 0) AdvanceRank();
    }

    public void AdvanceRank()
    {
        _daysAdvanced++;
        if (_daysAdvanced >= _daysForRank && CurrentRank < _maxRank)
        {
            _unit.HealthUpgrade(_healthValue);
            SetDamage();
            (_daysAdvanced, CurrentRank) = (0, CurrentRank + 1);
            _rankUpVFX?.Play();
        }
        if (_unit.stateData is { } record) record.state_arguments[Header] = $"{_daysAdvanced} {CurrentRank}";
    }

    void SetDamage() => _unit.AttackType?.SetOwnDamage(_damageValue);
}
