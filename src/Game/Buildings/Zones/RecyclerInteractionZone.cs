namespace Fenholt.Buildings;

/// <summary>The place where a unit gives up its trade.</summary>
public sealed class RecyclerInteractionZone : WorkshopInteractionZone
{
    public override bool Interact(UnitObject recruit)
    {
        if (recruit is WoodCutterObject) return false;
        return recruit.Alive() && HasRoom && IsMeant(recruit) ? Accept(recruit) : Refuse(recruit);
    }
}
