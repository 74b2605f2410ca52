/*
 * Collects the particle systems below it once, when it is created; until then Play and Stop do
 * nothing.
 */
namespace Fenholt.Effects;

/// <summary>The fog on one side of the settlement.</summary>
public sealed class OverallFogView : Component
{
    public CycledFog CycledFog { get; set; } = null!;

    List<ParticleSystem> _fogParticles = [];

    protected override void OnCreated() => _fogParticles = Object.GetAllBelow<ParticleSystem>(includeInactive: true);

    public void Play()
    {
        // The list already holds the nested systems, so each is started just once.
        foreach (var particles in _fogParticles) particles.Play(withChildren: false);
    }

    public void Stop()
    {
        foreach (var particles in _fogParticles) particles.Stop(withChildren: false);
    }
}
