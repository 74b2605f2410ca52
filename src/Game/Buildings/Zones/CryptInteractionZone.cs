namespace Fenholt.Buildings;

/// <summary>Before the door of a crypt.</summary>
public sealed class CryptInteractionZone : InteractionZone
{
    public override bool Interact(UnitObject recruit) => recruit is EngineerObject && HasRoom ? Accept(recruit) : Refuse(recruit);
}
