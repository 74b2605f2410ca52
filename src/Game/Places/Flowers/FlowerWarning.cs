namespace Fenholt.Places;

/// <summary>The flowers of a field snap one after another when a character comes near, to show that they are dangerous.</summary>
public sealed class FlowerWarning : Component
{
    const float BetweenFlowers = 0.07f;

    public required LightWeightSpotRange near;
    public required AudioManager voice;
    public required AudioPool hiss;

    /// <summary>Seconds between two warnings.</summary>
    public float every;

    Routine? _snapping;

    protected override void OnEnabled() => near.OnEnter += Warn;
    protected override void OnDisabled() => near.OnEnter -= Warn;

    void Warn()
    {
        if (_snapping is not { IsOver: false }) _snapping = StartRoutine(Snap());
    }

    IEnumerator<Wait> Snap()
    {
        while (near.CollidedWithObstacle)
        {
            var flowers = Object.GetAllBelow<DeadFlower_V2>();
            if (flowers.Count > 0) voice.PlayAudio(hiss);
            foreach (var flower in flowers)
            {
                if (flower.Alive()) flower.Snap();
                yield return Wait.Seconds(BetweenFlowers);
            }
            yield return Wait.Seconds(every);
        }
    }
}
