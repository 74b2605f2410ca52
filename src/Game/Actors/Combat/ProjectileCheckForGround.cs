namespace Fenholt.Actors;

/// <summary>Destroys a projectile when it reaches the ground.</summary>
public sealed class ProjectileCheckForGround : Component
{
    public Template? hitParticles;

    protected override void OnPhysicsStep()
    {
        if (Position.Y > GameManager.groundLevel) return;
        if (hitParticles is not null) Object.Scene!.Create(hitParticles, Position);
        Object.SetActive(false);
    }
}
