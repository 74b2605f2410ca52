namespace Fenholt.Enemies;

/// <summary>Something that takes up a stretch of the strip.</summary>
public abstract class SegmentProvider : Component
{
    public abstract Segment GetSegment();
}

public sealed class BoxColliderSegmentProvider : SegmentProvider
{
    public required BoxCollider segmentMarker;

    public override Segment GetSegment() =>
        new Segment().SetupByCenter(segmentMarker.Position.X + segmentMarker.Center.X, segmentMarker.Transform.Scale.X * segmentMarker.Size.X);
}

/// <summary>What the player sees of the strip.</summary>
public sealed class CameraViewSegmentProvider : SegmentProvider
{
    public required Camera camera;

    public override Segment GetSegment() => new(camera.ViewportToWorld(new(0, 0.5f)).X, camera.ViewportToWorld(new(1, 0.5f)).X);
}
