namespace Fenholt.Engine;

public sealed record WorldOptions
{
    /// <summary>Only enumerated until the requested scene is found.</summary>
    public IEnumerable<SceneDefinition> Scenes { get; init; } = [];

    /// <summary>Registers the services of the whole program.</summary>
    public Action<Bindings> Install { get; init; } = _ => { };

    /// <summary>A fixed seed makes a run repeatable.</summary>
    public int? Seed { get; init; }

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Null if nothing will be drawn.</summary>
    public ArtLibrary? Art { get; init; }

    public Language Language { get; init; } = Language.None;
}

/// <summary>
/// The running game without a window: one <see cref="Step"/> is one frame. The desktop program,
/// the tests and the benchmarks all drive this same object.
/// </summary>
public sealed class World : IDisposable
{
    readonly Queue<Action> _afterFrame = [];
    bool _isInFrame;

    public World(WorldOptions options)
    {
        (Clock, Language) = (options.Clock, options.Language);
        Random = options.Seed is { } seed ? new GameRandom(seed) : new GameRandom(new Random());
        Motion = new StepMotion(Time);
        Routines = new RoutineRunner(Time);
        Tasks = new MainThread(Time);
        Tweens = new Tweens(Time, Random);
        Animations = new Animations(Time);
        Cameras = new CameraRig(Time);
        Drawing = new Drawing(options.Art, Motion);
        Interface = new InterfaceEvents(this);
        Container = new Container(this, options.Install);
        Scenes = new SceneRegister(this, options.Scenes);
        Container.MakeEager();
    }

    public GameTime Time { get; } = new();
    public Input Input { get; } = new();
    public AudioMixer Audio { get; } = new();
    public GameRandom Random { get; }
    public RoutineRunner Routines { get; }
    public MainThread Tasks { get; }
    public Tweens Tweens { get; }
    public PhysicsWorld Physics { get; } = new();
    public StepMotion Motion { get; }
    public Drawing Drawing { get; }
    public InterfaceEvents Interface { get; }
    public SceneRegister Scenes { get; }

    /// <summary>The services of the whole program. Each scene has its own container below this one.</summary>
    public Container Container { get; internal set; }

    /// <summary>The language of all texts on the screen. A change applies at once.</summary>
    public Language Language { get; set; }

    /// <summary>Date and time of day.</summary>
    public TimeProvider Clock { get; }

    internal ObjectRegister Objects { get; } = new();
    internal Animations Animations { get; }
    internal CameraRig Cameras { get; }

    /// <summary>Runs one frame of this length in seconds, up to the point where it can be drawn.</summary>
    public void Step(float seconds)
    {
        var outer = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(Tasks);
        try
        {
            _isInFrame = true;
            RunFrame(seconds);
            _isInFrame = false;
            while (_afterFrame.TryDequeue(out var action)) AfterFrame(action);
        }
        finally
        {
            _isInFrame = false;
            SynchronizationContext.SetSynchronizationContext(outer);
        }
    }

    /// <summary>Runs an action when the current frame is complete. Between two frames it runs at once.</summary>
    public void AfterFrame(Action action)
    {
        if (_isInFrame)
        {
            _afterFrame.Enqueue(action);
            return;
        }
        try { action(); }
        catch (Exception error) { Log.Exception(error); }
    }

    /// <summary>Fills a frame with everything that is visible now.</summary>
    public void Compose(Frame frame) => Drawing.Compose(frame);

    /// <summary>Whether the window has the focus.</summary>
    public bool IsInFront { get; private set; } = true;

    public void TellFocus(bool focused)
    {
        IsInFront = focused;
        ForEveryComponent(component => component.TellFocus(focused));
    }

    /// <summary>Program services are called last, so that other components can still give them data to save.</summary>
    public void TellQuitting() => ForEveryComponent(static component => component.TellQuitting());

    public void Dispose()
    {
        Scenes.CloseAll();
        Container.DisposeWithParents();
    }

    void RunFrame(float seconds)
    {
        Time.BeginFrame(seconds);
        Input.BeginFrame();
        Interface.FindPointer();
        Input.RunActions(Time.UnscaledDelta);
        Scenes.CarryOutChanges();
        Objects.RunNewcomers();
        Scenes.ReportDone();
        RunPhysics();
        Tasks.Pump();
        Interface.RunFrame();
        Objects.RunFrame();
        Tweens.RunFrame();
        Routines.RunFrame();
        Animations.RunFrame();
        // Cameras follow the positions that are drawn, which are smoother than those of the physics steps.
        using (Motion.Show()) Cameras.RunFrame();
        Objects.RunLateFrame();
        Audio.EndFrame(Time.UnscaledDelta);
        Objects.CarryOutDestructions();
        Routines.RunEndOfFrame();
    }

    void RunPhysics()
    {
        while (Time.BeginPhysicsStep())
        {
            Objects.RunNewcomers();
            Motion.BeginStep();
            Objects.RunPhysicsStep();
            Tweens.RunPhysicsStep();
            Animations.RunPhysicsStep();
            Physics.Step();
            Motion.EndStep();
            Routines.RunPhysicsStep();
        }
        Time.EndPhysicsSteps();
    }

    void ForEveryComponent(Action<Component> tell)
    {
        var outer = SynchronizationContext.Current;
        SynchronizationContext.SetSynchronizationContext(Tasks);
        try
        {
            foreach (var scene in Scenes.All.Reverse().ToArray())
                foreach (var component in scene.FindAll<Component>(includeInactive: true))
                    tell(component);
        }
        finally { SynchronizationContext.SetSynchronizationContext(outer); }
    }
}
