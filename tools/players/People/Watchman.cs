namespace Fenholt.Players;

/// <summary>Fights behind the wall that is in danger, with potions and grenades.</summary>
public abstract class Watchman(PlayedGame game) : ScriptedPlayer(game)
{
    const float BehindWall = 0.4f, BesideHall = 5;

    /// <summary>The distance at which he strikes, and how far in front of the wall he attacks enemies.</summary>
    const float Reach = 3, StepsOut = 5;

    const float Hurt = 0.45f, NearDeath = 0.25f, Rested = 0.5f, StepsBack = 14, BetweenDraughts = 6, BetweenThrows = 2.5f;
    const float ThrowsFrom = 4, ThrowsTo = 14;
    const int Crowd = 4;

    /// <summary>He leaves a wall under attack only if the other one has this much less of its health.</summary>
    const float MuchWeaker = 0.25f;

    int _side = 1;
    double _drinksFrom, _throwsFrom;
    float[] _health = [1, 1];
    float _hall = 1;
    bool _rests;

    protected bool IsNight => Level.Day.CurrentPhase is not (DayPhase.Morning or DayPhase.Day);
    protected bool IsInDanger => Eyes.Foes.Count > 0;

    /// <summary>Whether he uses potions or grenades.</summary>
    protected virtual bool Uses(string supply) => true;

    protected override void Answer()
    {
        (_drinksFrom, _throwsFrom) = (0, 0);
        base.Answer();
    }

    /// <summary>Defends the settlement until the next decision.</summary>
    protected void Guard()
    {
        ChooseSide();
        var post = Post(_side);
        var intruder = Eyes.Foes.Where(foe => _side * (foe.Position.X - post) < StepsOut && !IsBeyondOtherWall(foe))
            .MinBy(foe => MathF.Abs(foe.Position.X - Here));
        Help();
        if (Rests && (intruder is null || MathF.Abs(intruder.Position.X - Here) > Reach)) Step(post - _side * StepsBack);
        else if (intruder is not null && MathF.Abs(intruder.Position.X - Here) > Reach) Step(intruder.Position.X);
        else if (intruder is null && MathF.Abs(post - Here) > 1) Step(post);
        else
        {
            Face(intruder is null ? _side : intruder.Position.X - Here);
            Think();
        }
    }

    /// <summary>Where he waits for enemies on that side.</summary>
    protected float Post(int side) => Wall(side) is { } wall ? wall.Position.X - side * BehindWall : side * BesideHall;

    /// <summary>Near death he stays away from the fight until he has recovered.</summary>
    bool Rests => _rests = Hero.Health < (_rests ? Rested : NearDeath) * Hero.stats.maxhealth;

    bool IsBeyondOtherWall(Enemy foe) => Wall(-_side) is { } other && _side * (foe.Position.X - other.Position.X) < -1;

    /// <summary>Stays with the enemies in view, unless the screen shows that the other side needs him more.</summary>
    void ChooseSide()
    {
        // Enemies behind him do not turn him back on his way to the other wall.
        if (Eyes.Foes.Count > 0 && _side * Here > 0) _side = Eyes.Foes.MinBy(foe => MathF.Abs(foe.Position.X - Here))!.Position.X < 0 ? -1 : 1;
        var health = (float[])[Health(-1), Health(1)];
        var hall = Level.Settlement.MainTownHall!.attachedToBuilding!.integrity.hpPercent;
        for (var i = 0; i < 2; i++)
        {
            var side = 2 * i - 1;
            var isHurt = health[i] < _health[i] || health[i] == 0 && hall < _hall;
            var calls = Eyes.Foes.Count == 0
                ? isHurt || Eyes.IsWarned(side) && !Eyes.IsWarned(_side)
                : isHurt && (health[i] < health[1 - i] - MuchWeaker || health[i] == 0 && health[1 - i] > 0);
            if (calls) _side = side;
        }
        (_health, _hall) = (health, hall);

        float Health(int side) => Wall(side)?.integrity.hpPercent ?? 0;
    }

    /// <summary>The outermost standing wall. The screen always shows its health.</summary>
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
