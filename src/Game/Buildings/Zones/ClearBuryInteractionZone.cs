namespace Fenholt.Buildings;

/// <summary>Around a grave that can be levelled as long as the dead sleep.</summary>
public sealed class ClearBuryInteractionZone : InteractionZone
{
    public DamageableObject grave = null!;

    DayNightCycle _dayCycle = null!;

    public DamageableObject Grave => grave;
    public bool MayBeCleared => grave is { IsActiveAndEnabled: true, Health: > 0 } && _dayCycle.SunTime();

    [Inject]
    void Construct(DayNightCycle dayCycle) => _dayCycle = dayCycle;

    public override bool Interact(UnitObject recruit) => recruit is WoodCutterObject && HasRoom && MayBeCleared ? Accept(recruit) : Refuse(recruit);
}
