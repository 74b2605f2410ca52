/*
 * Turns the engineer's work into animator flags that hold until cleared.
 */
namespace Fenholt.Units;

public sealed class EngineerAnimationController : MeleeAnimationController
{
    public void Destroying(bool value) => anim.SetBool("DestroyWall", value);
    public void Building(bool value) => anim.SetBool("Build", value);
}
