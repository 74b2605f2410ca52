namespace Fenholt.Units;

/// <summary>Plays one clip of a figure, to look at it.</summary>
public sealed class AnimationPreview : Component
{
    public required Clip showCaseClip;
    public float speed = 1;

    protected override void OnCreated()
    {
        var anim = Require<Animator>();
        anim.Speed = speed;
        anim.Play(showCaseClip.Name);
    }
}
