namespace Fenholt.Buildings;

/// <summary>The way up to a post, for shooters. Shooters on their way count as taken places.</summary>
public sealed class EquipInteractionZone : InteractionZone
{
    public required ArcherDefencePost post;

    readonly List<UnitObject> _onTheWay = [];

    public override bool Interact(UnitObject recruit)
    {
        _onTheWay.RemoveAll(unit => unit.WorkZone != this);
        if (recruit is not (ArcherObject or CrossBowMan) || post.FreePlaces <= _onTheWay.Count) return Refuse(recruit);
        _onTheWay.Add(recruit);
        return Accept(recruit);
    }
}
