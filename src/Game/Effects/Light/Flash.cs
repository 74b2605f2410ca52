namespace Fenholt.Effects;

/// <summary>The light beside it is there at once and gone in a moment.</summary>
public sealed class Flash : Component
{
    public float time = 0.35f;

    protected override void OnEnabled()
    {
        var light = Require<SceneLight>();
        World.Tweens.To(light, () => light.Intensity, value => light.Intensity = value, 0, time);
    }
}
