namespace Fenholt.Players;

/// <summary>Turns to the nearest enemy, but does not walk. The hero attacks automatically.</summary>
public sealed class Fighter(PlayedGame game) : ScriptedPlayer(game)
{
    protected override void Live()
    {
        if (Eyes.Foes.MinBy(foe => MathF.Abs(foe.Position.X - Here)) is { } nearest) Face(nearest.Position.X - Here);
        Think();
    }
}
