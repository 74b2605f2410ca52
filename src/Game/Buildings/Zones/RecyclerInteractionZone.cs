namespace Fenholt.Buildings;

/// <summary>Turns a pig with a trade back into a woodcutter.</summary>
public sealed class RecyclerInteractionZone : WorkshopInteractionZone
{
    public override bool Interact(UnitObject recruit)
    {
        if (recruit is WoodCutterObject) return false;
        return recruit.Alive() && HasRoom && IsMeant(recruit) ? Accept(recruit) : Refuse(recruit);
    }
}
