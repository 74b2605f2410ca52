using System.Runtime.CompilerServices;

namespace Fenholt.Actors;

/// <summary>Several fires side by side share the brightness of one, so that single figures in a burning crowd stay visible.</summary>
public sealed class SharedGlow : Component
{
    static readonly ConditionalWeakTable<Scene, List<PointLight>> s_fires = [];

    public required PointLight light;
    public float intensity;
    public float within = 5;

    List<PointLight>? _fires;

    protected override void OnEnabled() => (_fires = s_fires.GetOrCreateValue(Object.Scene!)).Add(light);
    protected override void OnDisabled() => _fires?.Remove(light);

    protected override void OnFrame()
    {
        if (!light.Enabled) return;
        var near = 0;
        foreach (var fire in _fires!)
            if (fire.Enabled && MathF.Abs(fire.Position.X - Position.X) < within)
                near++;
        light.Intensity = intensity / Math.Max(near, 1);
    }
}
