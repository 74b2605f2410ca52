namespace Fenholt.Players;

/// <summary>Does nothing during the day and the night.</summary>
public sealed class Idler(PlayedGame game) : ScriptedPlayer(game)
{
    protected override void Live() => Think();
}
