namespace Fenholt.Actors;

/// <summary>Can be pushed back by an attack. Some implementations stand firm.</summary>
public interface IKnockable
{
    void KnockBack(float force, Vector3 direction);
}
