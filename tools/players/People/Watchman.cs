namespace Fenholt.Players;

/// <summary>Fights behind the wall that is in danger, drinks when he is hurt, and throws at crowds.</summary>
public abstract class Watchman(PlayedGame game) : ScriptedPlayer(game)
{
    const float Reach = 2, BehindWall = 0.4f, BesideHall = 5, StepsOut = 1.5f;
    const float Hurt = 0.45f, BetweenDraughts = 6, BetweenThrows = 2.5f;
    const float ThrowsFrom = 4, ThrowsTo = 14;
    const int Crowd = 4;

    int _side = 1;
    double _drinksFrom, _throwsFrom;
    readonly float[] _health = [1, 1];

    protected bool IsNight => Level.Day.CurrentPhase is not (DayPhase.Morning or DayPhase.Day);
    protected bool IsInDanger => Eyes.Foes.Count > 0;

    /// <summary>Whether he takes such things at all.</summary>
    protected virtual bool Uses(string supply) => true;

    protected override void Answer()
    {
        (_drinksFrom, _throwsFrom) = (0, 0);
        base.Answer();
    }

    /// <summary>One thought of the defence.</summary>
    protected void Guard()
    {
        ChooseSide();
        var post = Wall(_side) is { } wall ? wall.Position.X - _side * BehindWall : _side * BesideHall;
        var intruder = Eyes.Foes.Where(foe => _side * (foe.Position.X - post) < StepsOut).MinBy(foe => MathF.Abs(foe.Position.X - Here));
        Help();
        if (intruder is not null && MathF.Abs(intruder.Position.X - Here) > Reach) Step(intruder.Position.X);
        else if (intruder is null && MathF.Abs(post - Here) > 1) Step(post);
        else
        {
            Face(intruder is null ? _side : intruder.Position.X - Here);
            Think();
        }
    }

    /// <summary>Goes where the enemies are; between two fights, where the signs and the shields of the walls call him.</summary>
    void ChooseSide()
    {
        if (Eyes.Foes.Count > 0) _side = Eyes.Foes.MinBy(foe => MathF.Abs(foe.Position.X - Here))!.Position.X < 0 ? -1 : 1;
        for (var i = 0; i < 2; i++)
        {
            var side = 2 * i - 1;
            var health = Wall(side)?.integrity.hpPercent ?? 0;
            if (Eyes.Foes.Count == 0 && (health < _health[i] || Eyes.IsWarned(side) && !Eyes.IsWarned(_side))) _side = side;
            _health[i] = health;
        }
    }

    /// <summary>The outermost that stands; the screen shows it at any time.</summary>
    BuildingBarricade? Wall(int side)
    {
        var structures = Level.Settlement.structures;
        return (side < 0 ? structures.leftSide : structures.rightSide).furthestActiveBarricade;
    }

    void Help()
    {
        var now = Game.World.Time.Now;
        if (Eyes.Foes.Count == 0) return;
        if (now > _drinksFrom && Hero.Health < Hurt * Hero.stats.maxhealth && Count("healing_potion") > 0)
        {
            _drinksFrom = now + BetweenDraughts;
            Tap(Key.Digit2);
        }
        var facing = MathF.Sign(Hero.Transform.LocalScale.X);
        var crowd = Eyes.Foes.Count(foe => (foe.Position.X - Here) * facing is > ThrowsFrom and < ThrowsTo);
        if (now < _throwsFrom || Count("grenade") == 0 || crowd < Crowd) return;
        _throwsFrom = now + BetweenThrows;
        Tap(Key.G);
    }

    int Count(string supply) => !Uses(supply) ? 0 : Game.User.progress.inventory.FindItemData(supply)?.count ?? 0;
}
