namespace Fenholt.Players;

/// <summary>Stays where he is and turns to the nearest enemy. The hero strikes by himself.</summary>
public sealed class Fighter(PlayedGame game) : ScriptedPlayer(game)
{
    protected override void Live()
    {
        if (Eyes.Foes.MinBy(foe => MathF.Abs(foe.Position.X - Here)) is { } nearest) Face(nearest.Position.X - Here);
        Think();
    }
}
