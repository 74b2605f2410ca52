/*
 * Tweens the radius of its circle collider from the current value to a given one.
 */
namespace Fenholt.Practice;

public sealed class SmoothRadius : Component
{
    CircleCollider _col = null!;

    protected override void OnCreated() => _col = Require<CircleCollider>();

    public void ChangeRadius(float value, float time) =>
        World.Tweens.Run(this, _col.Radius, value, time, radius => _col.Radius = radius).Eased(Ease.OutQuad);
}
