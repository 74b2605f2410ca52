namespace Fenholt.Actors;

/// <summary>Can be set on fire. The caller calls <see cref="Burn"/> first, and then sets the flag.</summary>
public interface IBurnable
{
    bool IsBurning { get; set; }
    ParticleSystem? FireParticles { get; }

    void Burn(Template burnObject);
}
