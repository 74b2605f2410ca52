namespace Fenholt.Practice;

/// <summary>Gathers strength for ever.</summary>
public sealed class JuggChargingState : State
{
    public override State RunCurrentState() => this;
}

/// <summary>Has blown itself up, and stays so.</summary>
public sealed class CocoonRaisedState : State
{
    public required ParticleSystem _blowParticles;

    public override void RunOnStart() => _blowParticles.Play();
    public override State RunCurrentState() => this;
}
