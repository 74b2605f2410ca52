namespace Fenholt.Buildings;

/// <summary>The place beside a vampire that lies on the ground.</summary>
public sealed class KillVampireInteractionZone : InteractionZone
{
    public required VampireAnimationController vampireAnimator;
    public Vampire Vampire { get; set; } = null!;
    public KeyboardInteractable DeadVampireInteractable { get; set; } = null!;

    /// <summary>Where the hero stands to drive the stake in.</summary>
    public StayPoint PlayerStayPoint { get; set; } = null!;

    /// <summary>If several vampires lie there, the key works on the one nearest to the hero.</summary>
    public static KillVampireInteractionZone? Nearest(SpotRange around, Vector3 hero) =>
        around.Contains<KillVampireInteractionZone>() && around.GetAllSortedByDist<KillVampireInteractionZone>(out var zones, hero)
            ? zones.Find(static zone => zone.IsActiveAndEnabled)
            : null;

    public override bool Interact(UnitObject recruit) => recruit is Monk && HasRoom ? Accept(recruit) : Refuse(recruit);
}
