namespace Fenholt.Players;

/// <summary>
/// <summary>
/// Plays the game automatically, ten decisions per second. It only knows what has been on the screen, only uses keys and pointer, and pays every
/// price.
/// </summary>
public abstract class ScriptedPlayer
{
    /// <summary>Half as many frames as in the real game, which saves time and does not change the results.</summary>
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

    /// <summary>Raised after each decision.</summary>
    public event Action? Thought;

    /// <summary>Raised when the player has paid for something, with its name.</summary>
    public event Action<string>? Bought;

    /// <summary>True while there is nothing to do.</summary>
    public bool IsWaiting { get; protected set; }

    public LevelParts Level { get; }
    protected PlayedGame Game { get; }
    protected Eyes Eyes { get; }
    protected Player Hero => Level.Hero;
    protected float Here => Hero.Position.X;

    /// <summary>True while a level runs and reacts to the keys.</summary>
    protected bool IsPlaying => Game.IsInLevel && !Game.World.Time.IsPaused;

    /// <summary>True if the current action has to stop.</summary>
    protected virtual bool IsDisturbed => _isOver() || !IsPlaying;

    public void Play(Func<bool> isOver)
    {
        _isOver = isOver;
        while (!isOver())
            if (IsPlaying) Live();
            else Answer();
        LetGo();
    }

    /// <summary>Plays the running level, for one decision or longer.</summary>
    protected abstract void Live();

    /// <summary>Continues when the game is paused or the player is between two days. By default it presses the selected control.</summary>
    protected virtual void Answer()
    {
        LetGo();
        // On the map, start the next day instead of following the lessons.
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

    /// <summary>Turns the hero to one side without walking.</summary>
    protected void Face(float way)
    {
        if (way * Hero.Transform.LocalScale.X >= 0) return;
        var key = way < 0 ? Key.A : Key.D;
        Game.World.Input.Press(key);
        Game.Session.StepPatiently(Frame);
        Game.World.Input.Release(key);
    }

    /// <summary>Walks towards a place for the time of one decision.</summary>
    protected void Step(float x, bool runs = true)
    {
        var key = x < Here ? Key.A : Key.D;
        if (MathF.Abs(x - Here) < Near) Think();
        else if (runs && MathF.Abs(x - Here) > 4) Think(key, Key.LeftShift);
        else Think(key);
    }

    /// <returns>Whether the hero has arrived.</returns>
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
