namespace Fenholt.Players;

/// <summary>Puts every coin and gem into his plan, and takes all that is given.</summary>
public sealed class Builder(PlayedGame game, Plan plan) : Settler(game, plan)
{
}
