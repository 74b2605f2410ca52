namespace Fenholt.Units;

/// <summary>Whether the hero has what it takes to finish a vampire.</summary>
public sealed class VampireKiller : Component
{
    public bool CanKillVampires { get; private set; }

    public void SetCanKillVampires(bool value) => CanKillVampires = value;
}
