namespace Fenholt.Buildings;

/// <summary>Keeps everybody's hands off what stands on a shelf.</summary>
public sealed class AlchemyStandInteractionZone : InteractionZone
{
    public override bool Interact(UnitObject recruit) => Refuse(recruit);
}
