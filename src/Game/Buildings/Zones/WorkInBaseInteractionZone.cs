/*
 * Admits a woodcutter or civilian only while both the zone and its building have room.
 */
namespace Fenholt.Buildings;

/// <summary>The door of a building in which units work.</summary>
public sealed class WorkInBaseInteractionZone : InteractionZone
{
    public ProductionBase ProdBase { get; private set; } = null!;

    /// <summary>
    /// Must run before Interact, which reads ProdBase.
    /// </summary>
    public void Init(ProductionBase prodBase) => ProdBase = prodBase;

    public override bool Interact(UnitObject recruit) =>
        recruit is WoodCutterObject or Civilian && HasRoom && ProdBase.HasRoomForRecruit && IsMeant(recruit) ? Accept(recruit) : Refuse(recruit);
}
