using Fenholt.Units;

namespace Fenholt.Characters.Units.Flamethrowers;

public sealed class FlamethrowerAnimationController : MeleeAnimationController
{
    public void Reload() => anim.SetTrigger("Reload");
}
