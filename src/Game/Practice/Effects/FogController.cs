namespace Fenholt.Practice;

/// <summary>Keeps the clear areas of a fog bank around one or two moving objects.</summary>
public sealed class FogController : Component
{
    public required Transform sphereCenter;

    /// <summary>Only needed if the fog bank has a second clear area.</summary>
    public Transform? sphereCenterSecond;

    FogBank _fog = null!;

    protected override void OnCreated() => _fog = Object.GetBelow<FogBank>(includeInactive: true)!;

    protected override void OnFrame()
    {
        _fog.FogCenter = Position;
        _fog.SphereCenter = sphereCenter.Position - Position;
        if (_fog.SphereCenterSecond is not null) _fog.SphereCenterSecond = sphereCenterSecond!.Position - Position;
    }
}
