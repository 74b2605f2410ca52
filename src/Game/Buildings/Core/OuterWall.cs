namespace Fenholt.Buildings;

/// <summary>
/// Stakes far out, where nobody stands at night. Enemies find nothing to tear down and climb over them, the slower the higher they are:
/// a wall that held them there would only gather them to a crowd.
/// </summary>
public sealed class OuterWall : Building
{
    protected override void OnTriggerStay(Collider other)
    {
        if (other.TryGet<Enemy>(out var enemy)) enemy.Movement.speed /= 1 + level;
    }
}
