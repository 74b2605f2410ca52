/*
 * Sets the inner radius in each frame to the curve's value at the elapsed time, as a share of the
 * outer radius: 0.5 of 6 gives 3. The curve loops, so the timer needs no reset.
 */
namespace Fenholt.Effects;

/// <summary>Lets the light of a fire flicker.</summary>
public sealed class LightShakeAnimation : Component
{
    public Curve lightShaking = new() { Wrap = CurveWrap.Loop };

    readonly Timer _timer = new();
    SceneLight _light = null!;

    protected override void OnCreated() => _light = Require<SceneLight>();
    protected override void OnFirstRun() => _timer.Start();

    protected override void OnFrame()
    {
        _timer.Evaluate(World.Time.Delta);
        _light.InnerRadius = lightShaking.At(_timer.ElapsedTime) * _light.OuterRadius;
    }
}
