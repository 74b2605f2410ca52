/*
 * Accepts a woodcutter if there is room and the grave may be cleared at the moment of the order.
 */
namespace Fenholt.Buildings;

/// <summary>The place around a sleeping grave, where it can be cleared.</summary>
public sealed class ClearBuryInteractionZone : InteractionZone
{
    public DamageableObject Grave { get; set; } = null!;

    DayNightCycle _dayCycle = null!;

    /// <summary>
    /// A missing, inactive or dead grave fails the pattern before the time of day is asked.
    /// </summary>
    public bool MayBeCleared => Grave is { IsActiveAndEnabled: true, Health: > 0 } && _dayCycle.SunTime();

    [Inject]
    void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    public override bool Interact(UnitObject recruit) => recruit is WoodCutterObject && HasRoom && MayBeCleared ? Accept(recruit) : Refuse(recruit);
}
