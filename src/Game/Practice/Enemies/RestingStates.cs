namespace Fenholt.Practice;

/// <summary>Charges for ever.</summary>
public sealed class JuggChargingState : State
{
    public override State RunCurrentState() => this;
}

/// <summary>The final state after the cocoon has exploded.</summary>
public sealed class CocoonRaisedState : State
{
    public required ParticleSystem _blowParticles;

    public override void RunOnStart() => _blowParticles.Play();
    public override State RunCurrentState() => this;
}
