using Fenholt.Units;

namespace Fenholt.Characters.Units.Melee.Engineers;

public sealed class EngineerAnimationController : MeleeAnimationController
{
    public void Destroying(bool value) => anim.SetBool("DestroyWall", value);
    public void Building(bool value) => anim.SetBool("Build", value);
}
