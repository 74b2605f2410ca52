using Fenholt.Enemies;

namespace Fenholt.Characters.Enemies.Melee.Vampires;

public enum VampireState { Live, Lay, Dead }

/// <summary>Blows alone only lay it down; somebody has to drive a stake through it.</summary>
public class Vampire : Enemy
{
    public VampireState _vampireState;

    public VampireState VampireState => _vampireState;

    public void SetVampireState(VampireState state) => _vampireState = state;
}
