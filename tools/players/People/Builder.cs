namespace Fenholt.Players;

/// <summary>Spends all coins and gems as planned, and accepts every reward.</summary>
public sealed class Builder(PlayedGame game, Plan plan) : Settler(game, plan)
{
}
