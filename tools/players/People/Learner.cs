namespace Fenholt.Players;

/// <summary>
/// A beginner. Each seed builds in a different order. He reacts a second late, does nothing for a third of the time,
/// and spends nothing between two days until he has lost a wall.
/// </summary>
public sealed class Learner(PlayedGame game) : Settler(game, PlanOf(game.Seed))
{
    const float Cycle = 3, Still = 1, Late = 1;

    static readonly string[] s_first =
    [
        "townhall-1", "barricade-left-1", "barricade-right-1", "bow_production-1", "barricade-left-2", "barricade-right-2", "tower-left-1", "tower-right-1",
    ];

    static readonly string[] s_later =
    [
        "townhall-1", "barricade-left-1", "barricade-right-1", "tower-left-1", "tower-right-1", "tower-left-1", "tower-right-1", "tent-left-1", "tent-right-1",
    ];

    bool _hasLostWall;
    double _sawFoesAt = double.NegativeInfinity;

    protected override bool Hires => _hasLostWall;

    protected override void Live()
    {
        _hasLostWall |= Level.Settlement.structures.FallenWalls > 0;
        var now = Game.World.Time.Now;
        if (!IsInDanger) _sawFoesAt = double.PositiveInfinity;
        else if (double.IsPositiveInfinity(_sawFoesAt)) _sawFoesAt = now;
        if (now % Cycle < Still || IsInDanger && now < _sawFoesAt + Late) Think();
        else base.Live();
    }

    static Plan PlanOf(int seed)
    {
        string[] first = [.. s_first];
        new Random(seed).Shuffle(first);
        return new("learner", ["archer"], "bow_production-1", [.. first, .. s_later]);
    }
}
