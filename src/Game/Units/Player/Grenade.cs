/*
 * Blows up once, on a contact or when a physics step finds it no higher than the hero. Explode
 * creates the effects, switches on the damage area and stops the body, which stays in the scene
 * until Afterlife has passed.
 */
namespace Fenholt.Units;

/// <summary>Explodes on contact, or at the height of the ground on which the hero stands.</summary>
public sealed class Grenade : Missile
{
    /// <summary>Seconds after which the explosion and its smoke are over.</summary>
    const float Afterlife = 3;

    public readonly SceneEvent onGrenadeExplode = [];

    public required AreaDamage areaDamage;
    public required Collider _grenadeCollider;
    public required Template explosionShake;
    public required Template explosionParticles;
    public required SceneObject grenadeModel;

    CustomGravity _gravity = null!;
    Player? _player;

    protected override void OnCreated()
    {
        base.OnCreated();
        _gravity = Require<CustomGravity>();
        _player = Object.Scene!.Find<Player>();
    }

    protected override void OnPhysicsStep()
    {
        // Without a living hero only a contact sets it off.
        if (_player.Alive() && Position.Y <= _player.Position.Y) Explode();
    }

    protected override void OnContactEnter(Collider other) => Explode();

    void Explode()
    {
        // The hidden model marks a spent grenade. Physics steps go on during Afterlife and would
        // otherwise explode it again each time.
        if (!grenadeModel.Active) return;
        grenadeModel.SetActive(false);
        Object.Scene!.Create(explosionShake, Position).Destroy(Afterlife);
        Object.Scene.Create(explosionParticles, Position);
        areaDamage.ActivateArea();
        onGrenadeExplode.Invoke();
        _gravity.Enabled = false;
        RB.IsKinematic = true;
        _grenadeCollider.Enabled = false;
        Object.Destroy(Afterlife);
    }
}
