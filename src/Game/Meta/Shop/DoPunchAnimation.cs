/*
 * Repeats a small swelling and wobble until its owner ends. The start scale is stored on the first
 * run, before the delay, because each round returns to it. A round lasts 2.5 s.
 */
namespace Fenholt.Meta;

/// <summary>Lets an object move now and then, as if something were alive in it.</summary>
public sealed class DoPunchAnimation : Component
{
    const float Growth = 1.02f;

    /// <summary>In milliseconds.</summary>
    public int _delay;

    Vector3 _startScale;

    public void PlayAnimation() => World.Tweens.Sequence()
        .Insert(0, Transform.ScaleYTo(Growth, 1.5f))
        .Insert(0.1, Transform.ScaleXTo(Growth, 1))
        .Insert(0, Transform.ShakeRotation(new Vector3(0, 0, 1), 2, vibrato: 1))
        .Insert(1.6, Transform.TurnTo(0, 0.8f))
        .Insert(2, Transform.ScaleTo(_startScale, 0.5f))
        .OwnedBy(this).Forever();

    protected override void OnFirstRun()
    {
        _startScale = Transform.LocalScale;
        World.Tasks.Forget(Begin());
    }

    async Task Begin()
    {
        // Waited for once; later rounds follow each other directly.
        await World.Tasks.Delay(_delay, this);
        PlayAnimation();
    }
}
