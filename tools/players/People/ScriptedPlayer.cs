namespace Fenholt.Players;

/// <summary>
/// Plays the game with keys and a mouse, and knows only what has been on the screen. Decides ten times a second.
/// </summary>
public abstract class ScriptedPlayer
{
    /// <summary>30 frames a second take half the time of 60, with the same results.</summary>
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

    /// <summary>Raised with the name of what he has paid for.</summary>
    public event Action<string>? Bought;

    /// <summary>He has nothing to do.</summary>
    public bool IsWaiting { get; protected set; }

    public LevelParts Level { get; }
    protected PlayedGame Game { get; }
    protected Eyes Eyes { get; }
    protected Player Hero => Level.Hero;
    protected float Here => Hero.Position.X;

    /// <summary>A level runs and is not paused.</summary>
    protected bool IsPlaying => Game.IsInLevel && !Game.World.Time.IsPaused;

    /// <summary>He must drop what he is doing.</summary>
    protected virtual bool IsDisturbed => _isOver() || !IsPlaying;

    public void Play(Func<bool> isOver)
    {
        _isOver = isOver;
        while (!isOver())
            if (IsPlaying) Live();
            else Answer();
        LetGo();
    }

    /// <summary>Plays the level for one decision or longer.</summary>
    protected abstract void Live();

    /// <summary>Handles a window that pauses the game, or a scene between two days. By default he accepts what is selected.</summary>
    protected virtual void Answer()
    {
        LetGo();
        // On the map, the elder's advice may have selected another button.
        if (Game.Scene.Find<SelectOnStart>()?.Get<Button>() is { } start && Game.World.Interface.Reaches(start)) start.Select();
        // A lesson has led him to this offer, and he has not decided to pay.
        var isOffered = Game.Scene.Find<MetaArmyView>() is { currentBuyModal.IsDestroyed: false };
        Game.Session.Tap(isOffered ? Key.Escape : Key.Enter);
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

    /// <summary>Turns the hero without a step.</summary>
    protected void Face(float way)
    {
        if (way * Hero.Transform.LocalScale.X >= 0) return;
        var key = way < 0 ? Key.A : Key.D;
        Game.World.Input.Press(key);
        Game.Session.StepPatiently(Frame);
        Game.World.Input.Release(key);
    }

    /// <summary>Walks towards the place until the next decision.</summary>
    protected void Step(float x, bool runs = true)
    {
        var key = x < Here ? Key.A : Key.D;
        if (MathF.Abs(x - Here) < Near) Think();
        else if (runs && MathF.Abs(x - Here) > 4) Think(key, Key.LeftShift);
        else Think(key);
    }

    /// <returns>False: he was disturbed on the way.</returns>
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
