namespace Fenholt.Actors;

/// <summary>Turns a shooter to its target, and keeps that direction while it walks.</summary>
public sealed class InFrontCheck : Component
{
    public required UnitObject recruit;

    public void Check(Transform target)
    {
        recruit.Movement.RotateTowards(target.Position);
        recruit.FreezeRotate(true);
    }
}
