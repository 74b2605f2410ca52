namespace Fenholt.Practice;

/// <summary>The older archer's animator has other names for some moves, and keeps the bow raised between two shots.</summary>
public sealed class ArcherAnimationController : Units.ArcherAnimationController
{
    public ArcherAnimationController() => (walk, run, shoot) = ("Walking", "Sprint", "ShootArrow");

    /// <summary>Loads the next arrow.</summary>
    public void Reload() => anim.SetTrigger("LoadArrow");
    public void LeanForward(bool value) => anim.SetBool("LeanForward", value);
    public void LeanBack(bool value) => anim.SetBool("LeanBack", value);

    /// <summary>Synchronises the animation with flying arrows.</summary>
    public void EnablePhysics(bool value) => anim.TimeBase = value ? TimeBase.Physics : TimeBase.Game;

    /// <summary>Puts the bow down.</summary>
    public void Holster() => anim.SetTrigger("Holster");
}
