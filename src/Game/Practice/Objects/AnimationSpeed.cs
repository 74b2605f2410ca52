namespace Fenholt.Practice;

/// <summary>Keeps the pace of a figure's clips where a designer can turn it.</summary>
public sealed class AnimationSpeed : Component
{
    public float speed = 1;

    Animator _anim = null!;

    protected override void OnCreated() => _anim = Require<Animator>();
    protected override void OnFrame() => _anim.SetFloat("PlaySpeed", speed);
}
