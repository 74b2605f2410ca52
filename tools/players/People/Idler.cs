namespace Fenholt.Players;

/// <summary>Watches.</summary>
public sealed class Idler(PlayedGame game) : ScriptedPlayer(game)
{
    protected override void Live() => Think();
}
