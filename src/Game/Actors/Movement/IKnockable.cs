namespace Fenholt.Actors;

/// <summary>Can be pushed back by a blow; some answer by standing firm.</summary>
public interface IKnockable
{
    void KnockBack(float force, Vector3 direction);
}
