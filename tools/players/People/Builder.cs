namespace Fenholt.Players;

/// <summary>A good player: follows his plan, spends all coins and gems and takes every gift.</summary>
public sealed class Builder(PlayedGame game, Plan plan) : Settler(game, plan)
{
}
