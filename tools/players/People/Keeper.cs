/*
 * Chases the nearest foe in Eyes and only turns to it once it is within Reach; without foes he
 * walks to a lookout on the side last warned of.
 */
namespace Fenholt.Players;

/// <summary>Runs to the nearest enemy, also outside the walls, and never builds.</summary>
public sealed class Keeper(PlayedGame game) : ScriptedPlayer(game)
{
    const float Reach = 2, Lookout = 12;

    int _side = 1;

    protected override void Live()
    {
        if (Eyes.Foes.MinBy(foe => MathF.Abs(foe.Position.X - Here)) is { } nearest)
        {
            var way = nearest.Position.X - Here;
            if (MathF.Abs(way) > Reach) Step(nearest.Position.X);
            else
            {
                Face(way);
                Think();
            }
            return;
        }
        // If both sides are warned, 1 wins because it is checked last.
        foreach (var side in (int[])[-1, 1])
            if (Eyes.IsWarned(side)) _side = side;
        Step(_side * Lookout);
    }
}
