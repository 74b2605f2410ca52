namespace Fenholt.Players;

/// <summary>Town hall and walls come first; he reacts a second late and stands still a third of the time.</summary>
public sealed class Learner(PlayedGame game) : Settler(game, s_plan)
{
    const float Cycle = 3, Still = 1, Late = 1;

    static readonly Plan s_plan = new("learner", ["archer"], "bow_production-1",
        [
            "townhall-1", "barricade-left-1", "barricade-right-1", "bow_production-1", "barricade-left-2", "barricade-right-2", "tower-left-1", "tower-right-1",
            "townhall-1", "barricade-left-1", "barricade-right-1", "tower-left-1", "tower-right-1", "tower-left-1", "tower-right-1",
        ]);

    double _sawFoesAt = double.NegativeInfinity;

    protected override bool Hires => false;

    protected override void Live()
    {
        var now = Game.World.Time.Now;
        if (!IsInDanger) _sawFoesAt = double.PositiveInfinity;
        else if (double.IsPositiveInfinity(_sawFoesAt)) _sawFoesAt = now;
        if (now % Cycle < Still || IsInDanger && now < _sawFoesAt + Late) Think();
        else base.Live();
    }
}
