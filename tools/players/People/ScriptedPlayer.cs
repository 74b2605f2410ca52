namespace Fenholt.Players;

/// <summary>
/// Somebody who knows only what he has seen on the screen, has nothing but keys and a mouse, and pays every price.
/// He looks and thinks ten times a second.
/// </summary>
public abstract class ScriptedPlayer
{
    /// <summary>A slow computer's pace: half as much to reckon, and nobody plays worse for it.</summary>
    const float Frame = 1 / 30f;
    const int FramesOfThought = 3;
    const float Near = 0.6f, BetweenAnswers = 0.5f;

    Func<bool> _isOver = static () => false;

    protected ScriptedPlayer(PlayedGame game)
    {
        (Game, Level) = (game, new(game));
        Eyes = new(game, Level);
        Look();
    }

    /// <summary>After each thought; for whoever keeps a diary.</summary>
    public event Action? Thought;

    /// <summary>He has paid for something.</summary>
    public event Action<string>? Bought;

    /// <summary>There is nothing that he could do now.</summary>
    public bool IsWaiting { get; protected set; }

    public LevelParts Level { get; }
    protected PlayedGame Game { get; }
    protected Eyes Eyes { get; }
    protected Player Hero => Level.Hero;
    protected float Here => Hero.Position.X;

    /// <summary>The level runs and listens to him.</summary>
    protected bool IsPlaying => Game.IsInLevel && !Game.World.Time.IsPaused;

    /// <summary>What he was about to do has lost its sense.</summary>
    protected virtual bool IsDisturbed => _isOver() || !IsPlaying;

    public void Play(Func<bool> isOver)
    {
        _isOver = isOver;
        while (!isOver())
            if (IsPlaying) Live();
            else Answer();
        LetGo();
    }

    /// <summary>What he does now in the level, for one thought or longer.</summary>
    protected abstract void Live();

    /// <summary>Something has stopped the game or lies between two days. Usually he takes what is selected.</summary>
    protected virtual void Answer()
    {
        LetGo();
        // On the map he does not follow the elder's advice to look around.
        if (Game.Scene.Find<SelectOnStart>()?.Get<Button>() is { } start && Game.World.Interface.Reaches(start)) start.Select();
        Game.Session.Tap(Key.Enter);
        Wait(BetweenAnswers);
    }

    protected void TellBought(string what) => Bought?.Invoke(what);

    protected void Think(params ReadOnlySpan<Key> keys)
    {
        foreach (var key in (Key[])[Key.A, Key.D, Key.LeftShift])
            if (keys.Contains(key)) Game.World.Input.Press(key);
            else Game.World.Input.Release(key);
        for (var frame = 0; frame < FramesOfThought; frame++) Game.Session.StepPatiently(Frame);
        Look();
        Thought?.Invoke();
    }

    protected void Wait(float seconds)
    {
        for (; seconds > 0 && !_isOver(); seconds -= FramesOfThought * Frame) Think();
    }

    protected bool WaitFor(Func<bool> isSo, float limit)
    {
        for (; limit > 0 && !isSo() && !IsDisturbed; limit -= FramesOfThought * Frame) Think();
        return isSo();
    }

    /// <summary>Looks to that side without a step.</summary>
    protected void Face(float way)
    {
        if (way * Hero.Transform.LocalScale.X >= 0) return;
        var key = way < 0 ? Key.A : Key.D;
        Game.World.Input.Press(key);
        Game.Session.StepPatiently(Frame);
        Game.World.Input.Release(key);
    }

    /// <summary>One thought on the way there.</summary>
    protected void Step(float x, bool runs = true)
    {
        var key = x < Here ? Key.A : Key.D;
        if (MathF.Abs(x - Here) < Near) Think();
        else if (runs && MathF.Abs(x - Here) > 4) Think(key, Key.LeftShift);
        else Think(key);
    }

    /// <returns>Whether he has come there.</returns>
    protected bool GoTo(float x)
    {
        for (var patience = 600; MathF.Abs(x - Here) >= Near; patience--)
        {
            if (IsDisturbed || patience == 0) return false;
            Step(x);
        }
        Think();
        return !IsDisturbed;
    }

    protected void Tap(Key key)
    {
        Game.Session.Tap(key);
        Think();
    }

    void Look()
    {
        if (!Game.IsInLevel) return;
        Level.Look();
        Eyes.Look();
    }

    void LetGo()
    {
        foreach (var key in (Key[])[Key.A, Key.D, Key.LeftShift]) Game.World.Input.Release(key);
    }
}
