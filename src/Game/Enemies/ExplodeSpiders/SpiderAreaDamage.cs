/*
 * Finds its victims with one overlap query per activation, sorts them into two lists and hurts the
 * buildings before the rest.
 */
namespace Fenholt.Enemies;

/// <summary>An explosion that hurts friends and enemies, buildings first.</summary>
public sealed class SpiderAreaDamage : AreaDamage
{
    readonly List<Collider> _hit = [];
    readonly List<BaseEntity> _buildings = [];
    readonly List<BaseEntity> _others = [];

    /// <summary>
    /// Left empty so that touching the trigger does not run the base class's handling; damage here
    /// comes from ActivateArea.
    /// </summary>
    protected override void OnTriggerEnter(Collider other) { }

    public override void ActivateArea()
    {
        base.ActivateArea();
        // Scaling X moves the box to the other side when the spider is mirrored: a centre of 2 at
        // scale -1 becomes -2.
        var middle = Position + new Vector3(BoxCol.Center.X * Transform.Scale.X, BoxCol.Center.Y, 0);
        World.Physics.OverlapBox(middle, halfExtents: BoxCol.Size, LayerMask.All, _hit, Transform.Angle);
        foreach (var collider in _hit)
            if (collider.TryGet<BaseEntity>(out var entity))
                (entity is Building ? _buildings : _others).Add(entity);
        Hurt(_buildings);
        Hurt(_others);
        _hit.Clear();
    }

    void Hurt(List<BaseEntity> entities)
    {
        foreach (var entity in entities) entity.ReceiveDamage(damage, dmg_type);
        entities.Clear();
    }
}
