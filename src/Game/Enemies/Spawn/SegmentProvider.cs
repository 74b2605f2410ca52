namespace Fenholt.Enemies;

/// <summary>Provides the range of x positions that an object occupies.</summary>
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

/// <summary>The range of x positions that is visible on the screen.</summary>
public sealed class CameraViewSegmentProvider : SegmentProvider
{
    public required Camera camera;

    public override Segment GetSegment() => new(camera.ViewportToWorld(new(0, 0.5f)).X, camera.ViewportToWorld(new(1, 0.5f)).X);
}
