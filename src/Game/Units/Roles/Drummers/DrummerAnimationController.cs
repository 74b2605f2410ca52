/*
 * Passes the drumming flag to the Animator, which is looked up once on creation.
 */
namespace Fenholt.Units;

public sealed class DrummerAnimationController : Component
{
    Animator _thisAnimator = null!;

    protected override void OnCreated() => _thisAnimator = Require<Animator>();

    public void Drumming(bool value) => _thisAnimator.SetBool("Drum", value);
}
