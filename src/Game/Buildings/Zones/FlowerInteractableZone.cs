namespace Fenholt.Buildings;

/// <summary>A field of poisonous flowers, which flamethrowers burn.</summary>
public sealed class FlowerInteractableZone : InteractionZone
{
    public override bool Interact(UnitObject recruit) => recruit is FlamethrowerObject && HasRoom ? Accept(recruit) : Refuse(recruit);

    /// <summary>The remaining flowers, the nearest first.</summary>
    public BurnableDamageSource[] FlowersFrom(float x) =>
        [.. Object.GetAllBelow<BurnableDamageSource>().OrderBy(flower => MathF.Abs(flower.Position.X - x))];
}
