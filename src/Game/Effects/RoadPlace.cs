namespace Fenholt.Effects;

/// <summary>
/// Gives a figure its own place across the road each time it comes, so that a crowd does not walk in
/// one another's shadow. For the figure alone: what carries it stays on the ground line.
/// </summary>
public sealed class RoadPlace : Component
{
    const float RoadWidth = 0.45f;
    const float Depth = 1;
    const float StepsBack = 0.9f;

    protected override void OnEnabled()
    {
        var nearness = World.Random.Value;
        Transform.LocalPosition = new Vector3(-StepsBack * World.Random.Value, -RoadWidth * nearness, -Depth * nearness);
    }
}
