namespace Fenholt.Practice;

/// <summary>Keeps the clear air of a fog bank around one or two things that move.</summary>
public sealed class FogController : Component
{
    public required Transform sphereCenter;

    /// <summary>Needed only where the bank has a second clearing.</summary>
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
