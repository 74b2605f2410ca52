/*
 * Arms a turret archer from his unit's configuration or from values that the building gives, and
 * starts or stops the state machine that aims and shoots. SetAttackParams may come before or after
 * PerformInit, because it both applies the values and stores them for the initialization.
 */
namespace Fenholt.Buildings;

/// <summary>An archer of the town hall, which provides his place and his weapon.</summary>
public sealed class UnitTurret : Component, IOrderedInitializable
{
    /// <summary>The archer's weapon until the town hall provides one.</summary>
    public string unitTurretBaseId = "archer";
    public required StateManager stateManager;
    public required RangedAttack range;

    UserDataAccessService _dataAcess = null!;
    CombatParamsDataAccessor? _structureCombatParams;

    public InitOrder initOrder => InitOrder.Units;

    [Inject]
    public void Construct(UserDataAccessService dataAcess, GlobalInitSystems initSys)
    {
        _dataAcess = dataAcess;
        initSys.order.AddToInitOrder(this);
    }

    public void PerformInit(LevelStart start)
    {
        if (_dataAcess.configs.GetUnitConfig(unitTurretBaseId) is not { } unit)
        {
            Log.Error($"Turret init failed. Unit \"{unitTurretBaseId}\" does not exist");
            return;
        }
        range.Initialize(unit.combat_params);
        // The unit's own values have just been loaded over any that were given earlier, so the
        // stored ones are applied again and win.
        if (_structureCombatParams is not { } given) return;
        range.Initialize(given);
        range.SetAttackRange(given.range);
        range.ChangeDamage(given.damage);
    }

    public void SetAttackParams(CombatParamsDataAccessor combatParams)
    {
        _structureCombatParams = combatParams;
        range.SetAttack(combatParams);
    }

    public void ActivateAttack() => stateManager.StartMachine();

    public void DeactivateAttack()
    {
        stateManager.StopMachine();
        // The stopped states can no longer drop their last target, so it is cleared here.
        range.ClearTarget();
    }

    public void Enable() => Object.SetActive(true);
    public void Disable() => Object.SetActive(false);
}
