/*
 * Controls the weight and the profile of one post-processing volume, either directly or through a
 * sequence of tweens.
 */
namespace Fenholt.Effects;

/// <summary>Changes the look of the picture. Between two looks it fades to none.</summary>
public sealed class PostProcessingController : Component
{
    PostVolume _volume = null!;

    protected override void OnCreated() => _volume = Require<PostVolume>();

    public void SetItensity(float intensity) => _volume.Weight = Math.Clamp(intensity, 0, 1);

    /// <summary>
    /// Swaps the profile when the weight has reached 0, so that the jump is not seen. A time of 2
    /// means one second down and one up, and the weight ends at 1 whatever it was before.
    /// </summary>
    public void ChangeProfile(PostValues profile, float time) => World.Tweens.Sequence()
        .Append(WeightTo(0, time / 2).OnComplete(() => _volume.Profile = profile))
        .Append(WeightTo(1, time / 2));

    Tween WeightTo(float weight, float time) => World.Tweens.To(_volume, () => _volume.Weight, value => _volume.Weight = value, weight, time);
}
