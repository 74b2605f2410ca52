namespace Fenholt.Buildings;

/// <summary>Refuses all units.</summary>
public sealed class AlchemyStandInteractionZone : InteractionZone
{
    public override bool Interact(UnitObject recruit) => Refuse(recruit);
}
