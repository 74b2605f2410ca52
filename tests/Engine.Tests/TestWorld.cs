/*
 * Gives the tests a world that is already running, a way to step it for a number of seconds, and
 * two components for observing it. With loads a scene from the given objects and performs the
 * first step; Run then advances it in frames of a sixtieth of a second. Witness writes its
 * callbacks to a diary, and Doing hands its callbacks to delegates set by the test.
 */
namespace Fenholt.Engine.Tests;

/// <summary>A world with one running scene, for tests that step it.</summary>
static class TestWorld
{
    public const float Frame = 1 / 60f;

    public static World With(params SceneObject[] roots) => With(_ => { }, roots);

    /// <summary>
    /// The caller owns the returned world and has to dispose of it. The fixed seed makes random
    /// values repeatable between runs.
    /// </summary>
    public static World With(Action<Bindings> install, params SceneObject[] roots)
    {
        var definition = new SceneDefinition("Test", scene =>
        {
            foreach (var root in roots) scene.Add(root);
        });
        var world = new World(new WorldOptions { Scenes = [definition], Install = install, Seed = 1 });
        world.Scenes.Load("Test");
        // A step of 0 seconds opens the scene, so first-run callbacks have already happened when
        // the caller gets the world.
        world.Step(0);
        return world;
    }

    public static void Run(this World world, float seconds)
    {
        // Rounding protects against a quotient just below a whole number: 0.1 s gives 6 frames,
        // 1.1 s gives 66. Less than half a frame gives none.
        var frames = (int)MathF.Round(seconds / Frame);
        for (var i = 0; i < frames; i++) world.Step(Frame);
    }
}

/// <summary>Records the callbacks that it receives.</summary>
sealed class Witness(List<string> diary, string name) : Component
{
    protected override void OnCreated() => diary.Add($"{name} created");
    protected override void OnEnabled() => diary.Add($"{name} enabled");
    protected override void OnFirstRun() => diary.Add($"{name} first run");
    protected override void OnFrame() => diary.Add($"{name} frame");
    protected override void OnDisabled() => diary.Add($"{name} disabled");
    protected override void OnDestroyed() => diary.Add($"{name} destroyed");
}

/// <summary>Runs the given code in a callback.</summary>
sealed class Doing : Component
{
    public Action<Component>? Created { get; init; }
    public Action<Component>? FirstRun { get; init; }
    public Action<Component>? EachFrame { get; init; }
    public Action<Component>? EachPhysicsStep { get; init; }
    public Action<Component>? Disabled { get; init; }
    public Action<Component>? Destroyed { get; init; }

    protected override void OnCreated() => Created?.Invoke(this);
    protected override void OnFirstRun() => FirstRun?.Invoke(this);
    protected override void OnFrame() => EachFrame?.Invoke(this);
    protected override void OnPhysicsStep() => EachPhysicsStep?.Invoke(this);
    protected override void OnDisabled() => Disabled?.Invoke(this);
    protected override void OnDestroyed() => Destroyed?.Invoke(this);
}
