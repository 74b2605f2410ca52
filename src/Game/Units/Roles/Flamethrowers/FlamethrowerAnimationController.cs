/*
 * Passes the flamethrower's actions to its animator. Flags hold until they are changed, while
 * OutOfFuel and Reload are one-time triggers.
 */
namespace Fenholt.Units;

public sealed class FlamethrowerAnimationController : MeleeAnimationController
{
    public override void Walk(bool value) => anim.SetBool("IsWalking", value);
    public void Attacking(bool value) => anim.SetBool("Attacking", value);
    public void LowFuel(bool value) => anim.SetBool("LowFuel", value);
    public void OutOfFuel() => anim.SetTrigger("OutOfFuel");
    public void Reload() => anim.SetTrigger("Reload");
}
