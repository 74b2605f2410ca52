/*
 * Reserves the way up for one recruit at a time: Interact accepts it, and OnFrame hands it to the
 * structure once it is near.
 */
namespace Fenholt.Practice;

/// <summary>The way up to a simple structure, for archers and crossbowmen.</summary>
public sealed class ClimbZone : InteractionZone
{
    const float Reach = 1.5f;

    public required Base structure;

    UnitObject? _onTheWay;

    public override bool Interact(UnitObject recruit)
    {
        if (recruit is not (ArcherObject or CrossBowMan) || !structure.CanEquipRecruits || IsComing) return Refuse(recruit);
        _onTheWay = recruit;
        return Accept(recruit);
    }

    /// <summary>
    /// The reservation lapses by itself when the recruit gets another work zone, so nobody has to
    /// cancel it.
    /// </summary>
    bool IsComing => _onTheWay?.WorkZone == this;

    protected override void OnFrame()
    {
        if (!IsComing || MathF.Abs(_onTheWay!.Position.X - Position.X) > Reach) return;
        if (_onTheWay is ArcherObject archer)
        {
            archer.Object.GetBelow<ArcherCollisionDetection>()?.CheckForBase();
            // CheckForBase may already have put the archer on a base, so OnBase is read after it.
            if (!archer.OnBase) archer.DefenceStructure(structure);
        }
        else ((CrossBowMan)_onTheWay).DefenceStructure(structure);
        _onTheWay = null;
    }
}
