namespace Fenholt.Buildings;

/// <summary>The place in front of a crypt's door.</summary>
public sealed class CryptInteractionZone : InteractionZone
{
    public override bool Interact(UnitObject recruit) => recruit is EngineerObject && HasRoom ? Accept(recruit) : Refuse(recruit);
}
