/*
 * Heals what the spot finds in each physics step, by _healValue times the elapsed time: 5 per
 * second over 0.02 seconds gives 0.1. The hero is remembered in _player, so that his healing can
 * be stopped when he leaves or the zone is disabled.
 */
namespace Fenholt.Buildings;

/// <summary>Heals the hero and all pigs inside, and restores his stamina.</summary>
public sealed class HealthAndStaminaRecoveryZone : Component
{
    public required SpotRange _spot;

    /// <summary>Health per second.</summary>
    public float _healValue;

    readonly List<UnitObject> _units = [];
    Player? _player;

    protected override void OnPhysicsStep()
    {
        var health = _healValue * World.Time.Delta;
        if (_spot.CollectAll(_units))
            foreach (var unit in _units)
                unit.Heal(health);
        if (_spot.Get<Player>(out var hero)) (_player = hero).Heal(health);
        else LetGo();
    }

    protected override void OnDisabled() => LetGo();

    /// <summary>
    /// Clearing the field makes further calls harmless while no hero is inside.
    /// </summary>
    void LetGo()
    {
        _player?.StopHealing();
        _player = null;
    }
}
