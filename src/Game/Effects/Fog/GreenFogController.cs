/*
 * Copies the clear spheres to the FogBank below this object in each frame, so moving the
 * transforms or changing sphereRadius is enough to change the fog. Sphere centres are passed
 * relative to this object.
 */
namespace Fenholt.Effects;

/// <summary>The fog of a map event, with a clear area that can grow.</summary>
public sealed class GreenFogController : Component
{
    const float GrowTime = 1;

    public Transform? sphereCenter;
    public Transform? sphereCenterSecond;
    public float sphereRadius = 4;

    FogBank _fog = null!;

    protected override void OnCreated()
    {
        _fog = Object.GetBelow<FogBank>(includeInactive: true)!;
        _fog.FogCenter = Position;
    }

    protected override void OnFrame()
    {
        if (sphereCenter is not null) _fog.SphereCenter = sphereCenter.Position - Position;
        // The second centre is only updated once the fog has one.
        if (_fog.SphereCenterSecond is not null && sphereCenterSecond is not null) _fog.SphereCenterSecond = sphereCenterSecond.Position - Position;
        _fog.SphereRadius = sphereRadius;
    }

    /// <summary>
    /// Tweens the field, not the fog; OnFrame passes the value on.
    /// </summary>
    public void SetSphereRadius(float radius) => World.Tweens.To(this, () => sphereRadius, value => sphereRadius = value, radius, GrowTime);
    public void SetFogCenter(Vector3 pos) => _fog.FogCenter = pos;
    public void SetFogSizeHorizontal(float value) => _fog.FogXSize = value;
}
