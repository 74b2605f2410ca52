namespace Fenholt.Practice;

/// <summary>The older archer's animator knows some moves by other names, and keeps the bow up between two shots.</summary>
public sealed class ArcherAnimationController : Units.ArcherAnimationController
{
    public ArcherAnimationController() => (walk, run, shoot) = ("Walking", "Sprint", "ShootArrow");

    /// <summary>The next arrow.</summary>
    public void Reload() => anim.SetTrigger("LoadArrow");
    public void LeanForward(bool value) => anim.SetBool("LeanForward", value);
    public void LeanBack(bool value) => anim.SetBool("LeanBack", value);

    /// <summary>In step with what flies.</summary>
    public void EnablePhysics(bool value) => anim.TimeBase = value ? TimeBase.Physics : TimeBase.Game;

    /// <summary>Puts the bow down.</summary>
    public void Holster() => anim.SetTrigger("Holster");
}
