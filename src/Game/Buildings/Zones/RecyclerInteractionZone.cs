namespace Fenholt.Buildings;

/// <summary>Whoever has a trade can give it up here.</summary>
public sealed class RecyclerInteractionZone : WorkshopInteractionZone
{
    public override bool Interact(UnitObject recruit)
    {
        if (recruit is WoodCutterObject) return false;
        return recruit.Alive() && HasRoom && IsMeant(recruit) ? Accept(recruit) : Refuse(recruit);
    }
}
