namespace Fenholt.Buildings;

/// <summary>Opens beside a vampire that lies on the ground.</summary>
public sealed class KillVampireInteractionZone : InteractionZone
{
    public required VampireAnimationController vampireAnimator;
    public Vampire Vampire { get; set; } = null!;
    public KeyboardInteractable DeadVampireInteractable { get; set; } = null!;

    /// <summary>Where the hero stands to strike.</summary>
    public StayPoint PlayerStayPoint { get; set; } = null!;

    public override bool Interact(UnitObject recruit) => recruit is Monk && HasRoom ? Accept(recruit) : Refuse(recruit);
}
