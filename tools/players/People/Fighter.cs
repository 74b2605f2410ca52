namespace Fenholt.Players;

/// <summary>Turns to whoever is nearest, but stays where he is. The blows come by themselves.</summary>
public sealed class Fighter(PlayedGame game) : ScriptedPlayer(game)
{
    protected override void Live()
    {
        if (Eyes.Foes.MinBy(foe => MathF.Abs(foe.Position.X - Here)) is { } nearest) Face(nearest.Position.X - Here);
        Think();
    }
}
