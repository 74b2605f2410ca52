namespace Fenholt.Effects;

/// <summary>Tints all lights on its object and below it.</summary>
public sealed class LightColorSetter : Component, ILightHandler
{
    readonly List<SceneLight> _lights = [];

    public void GetComponent()
    {
        _lights.Clear();
        Object.CollectBelow(_lights, includeInactive: true);
    }

    public void SetParameters(Color gradientColor)
    {
        foreach (var light in _lights) light.Color = gradientColor;
    }
}
