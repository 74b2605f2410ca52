/*
 * Swings between the start scale and _endScale times that size. OnCreated stores the start scale
 * before the first play. Each enabling stops the old tween and resets the scale, so an interrupted
 * swing does not become the new start.
 */
namespace Fenholt.Meta;

/// <summary>Grows and shrinks repeatedly.</summary>
public sealed class DoShakeAnimation : Component
{
    const int Endless = int.MaxValue;

    public float _endScale = 1;
    public float _duration = 1;
    public bool _isLoops = true;

    Vector3 _startScale;

    int _loopsId => _isLoops ? Endless : 1;

    public void PlayAnimation()
    {
        Transform.KillTweens();
        Transform.LocalScale = _startScale;
        Transform.ScaleTo(_startScale * _endScale, _duration).Looped(_loopsId, LoopKind.Yoyo);
    }

    protected override void OnCreated() => _startScale = Transform.LocalScale;
    protected override void OnEnabled() => PlayAnimation();
}
