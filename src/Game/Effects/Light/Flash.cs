namespace Fenholt.Effects;

/// <summary>Lets the light on its object flash whenever it is enabled.</summary>
public sealed class Flash : Component
{
    public float time = 0.35f;

    SceneLight _light = null!;
    float _brightest;

    protected override void OnCreated()
    {
        _light = Require<SceneLight>();
        _brightest = _light.Intensity;
    }

    protected override void OnEnabled() => World.Tweens.Run(_light, _brightest, 0, time, value => _light.Intensity = value);
}
