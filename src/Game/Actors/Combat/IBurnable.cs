namespace Fenholt.Actors;

/// <summary>Can be set on fire; whoever does it calls <see cref="Burn"/> and then sets the flag.</summary>
public interface IBurnable
{
    bool IsBurning { get; set; }
    ParticleSystem? FireParticles { get; }

    void Burn(Template burnObject);
}
