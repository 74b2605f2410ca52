/*
 * Passes walk and idle flags to the animator, which OnCreated looks up if none is assigned.
 */
namespace Fenholt.Units;

public sealed class RecruitPigAnimationController : Component
{
    public Animator? anim;

    protected override void OnCreated() => anim ??= Require<Animator>();

    public void Walk(bool value) => anim!.SetBool("Walk", value);
    public void Idle(bool value) => anim!.SetBool("Idle", value);
}
