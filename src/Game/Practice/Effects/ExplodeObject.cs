/*
 * Gives each listed part a body, a velocity and a spin, then raises onExplode. OnEnabled calls
 * Explode, which can also be called directly; parts keep the components added the first time, so a
 * repeat reuses them with new values.
 */
namespace Fenholt.Practice;

/// <summary>Throws the parts of an object apart whenever it is activated.</summary>
public sealed class ExplodeObject : Component
{
    public Transform[] explodeParts = [];

    /// <summary>In degrees: 0 is left, 90 up, 180 right. A random angle of up to <see cref="expansionAngle"/> is added to either side.</summary>
    public float angle = 90;
    public float expansionAngle;
    public float explodeForce = 5;
    public float forceVariation;
    public float angularVelocity;
    public float angulatVeloctyVariation;
    public bool useGravity = true;
    public readonly SceneEvent onExplode = [];
    public Template? limbParticle;
    public float customGravity;

    protected override void OnEnabled() => Explode();

    public void Explode()
    {
        foreach (var part in explodeParts) Throw(part.Object);
        onExplode.Invoke();
    }

    void Throw(SceneObject part)
    {
        if (limbParticle is not null) Object.Scene!.Create(limbParticle, part.Transform.Position, parent: part.Transform);
        var body = part.Get<Body>() ?? part.Add<Body>();
        body.UseGravity = useGravity;
        if (useGravity) (part.Get<CustomGravity>() ?? part.Add<CustomGravity>()).gravity = customGravity;
        // X and Y each draw their own angle, so the length can differ from 1. It is normalized to
        // leave the speed to explodeForce, and a length near zero gives no velocity instead of a
        // division by zero.
        var way = new Vector3(MathF.Sin(Turn()), MathF.Cos(Turn()), 0);
        body.Velocity = (way.Length() > 1e-5f ? Vector3.Normalize(way) : Vector3.Zero) * Around(explodeForce, forceVariation);
        body.Spin = Around(angularVelocity, angulatVeloctyVariation);
    }

    float Turn() => float.DegreesToRadians(Around(angle - 90, expansionAngle));
    float Around(float value, float variation) => value + World.Random.Range(-variation, variation);
}
