namespace Fenholt.Buildings;

/// <summary>Opens beside a vampire that lies on the ground.</summary>
public sealed class KillVampireInteractionZone : InteractionZone
{
    public VampireAnimationController vampireAnimator = null!;
    public Vampire _vampire = null!;
    public KeyboardInteractable _vampireKeyboardInteractable = null!;

    /// <summary>Where the hero stands to strike.</summary>
    public StayPoint _playerStayPoint = null!;

    public Vampire Vampire => _vampire;
    public KeyboardInteractable DeadVampireInteractable => _vampireKeyboardInteractable;
    public StayPoint PlayerStayPoint => _playerStayPoint;

    public override bool Interact(UnitObject recruit) => recruit is Monk && HasRoom ? Accept(recruit) : Refuse(recruit);
}
