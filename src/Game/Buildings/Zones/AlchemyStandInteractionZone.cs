namespace Fenholt.Buildings;

/// <summary>Keeps units away from goods on a shelf.</summary>
public sealed class AlchemyStandInteractionZone : InteractionZone
{
    public override bool Interact(UnitObject recruit) => Refuse(recruit);
}
