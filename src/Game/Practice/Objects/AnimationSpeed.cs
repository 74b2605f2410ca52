namespace Fenholt.Practice;

/// <summary>Sets the speed of a figure's clips from a value that a designer can change.</summary>
public sealed class AnimationSpeed : Component
{
    public float speed = 1;

    Animator _anim = null!;

    protected override void OnCreated() => _anim = Require<Animator>();
    protected override void OnFrame() => _anim.SetFloat("PlaySpeed", speed);
}
