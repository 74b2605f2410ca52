namespace Fenholt.Buildings;

/// <summary>Does good to whoever stands in it.</summary>
public sealed class HealthAndStaminaRecoveryZone : Component
{
    public SpotRange _spot = null!;

    /// <summary>Health in a second.</summary>
    public float _healValue;

    readonly List<UnitObject> _units = [];
    Player? _player;

    protected override void OnPhysicsStep()
    {
        var amount = _healValue * GameTime.PhysicsStep;
        _spot.CollectAll(_units);
        foreach (var unit in _units)
            if (unit.IsActiveAndEnabled)
                unit.Heal(amount);
        if (_spot.Get<Player>(out var hero)) (_player = hero).Heal(amount);
        else
        {
            _player?.StopHealing();
            _player = null;
        }
    }
}
