namespace Fenholt.Players;

/// <summary>Does nothing in a level.</summary>
public sealed class Idler(PlayedGame game) : ScriptedPlayer(game)
{
    protected override void Live() => Think();
}
