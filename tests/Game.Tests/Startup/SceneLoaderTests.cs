/*
 * Drives a SceneLoaderService inside a small World whose scenes are mostly empty, and checks which
 * scenes are open after a stretch of simulated time. The constructor binds the loader, puts it
 * into an object among the lasting ones and loads "boot", so a test starts from there. A test then
 * requests a scene, advances the world with Run and compares the joined names in Open.
 */
namespace Fenholt.Tests;

public sealed class SceneLoaderTests : IDisposable
{
    const float Frame = 0.05f;

    readonly SceneLoaderService _loader = new();
    /// <summary>
    /// Completed by the test itself, so "large" stays in preparation until SetResult is called.
    /// </summary>
    readonly TaskCompletionSource _preparation = new();
    readonly World _world;
    IProgress<float>? _progress;

    public SceneLoaderTests()
    {
        _world = new World(new WorldOptions
        {
            Install = bindings => bindings.Bind(_loader),
            Scenes =
            [
                new("boot", static _ => { }), new("MobileMainMenu", static _ => { }), new("meta", static _ => { }),
                new("broken", static _ => throw new IOException("no art")),
                new("large", static _ => { }) { Prepare = (_, progress) => { _progress = progress; return _preparation.Task; } },
                new(
                    "LoadingScene",
                    static scene => scene.Add(new SceneObject { Components = { new SceneLoadingUI { progressBar = new() { progressBar = new() } } } })),
            ],
        });
        _world.Scenes.Lasting.Add(new SceneObject { Components = { _loader } });
        _world.Scenes.Load("boot");
        _world.Step(Frame);
    }

    public void Dispose() => _world.Dispose();

    string Open => string.Join(" ", _world.Scenes.Open);

    [Fact]
    public void The_previous_scene_stays_open_during_the_delay()
    {
        _loader.LoadScene("meta", withtransition: false, withDelay: true, seconds: 1);
        // 0.9 s is still within the delay of 1 s, so both scenes are open; the next 0.3 s pass its
        // end and "boot" closes.
        Run(0.9f);
        Assert.Equal("boot meta", Open);
        Run(0.3f);
        Assert.Equal("meta", Open);
    }

    /// <param name="after">Frames until the second request: before the loading scene, during it, and when the first requested scene is open.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    [InlineData(6)]
    [InlineData(9)]
    public void A_later_request_replaces_the_current_one(int after)
    {
        _loader.LoadScene("MobileMainMenu", withtransition: true, withDelay: false, seconds: 0);
        // With 0 this makes no step at all, so the second request comes before any frame has run.
        Run(after * Frame);
        _loader.LoadScene("meta", withtransition: true, withDelay: false, seconds: 0);
        Run(2);
        Assert.Equal(("meta", "meta", false), (Open, _loader.currentSceneID, _loader.sceneIsLoading));
    }

    [Theory]
    [InlineData("broken")]
    [InlineData("nowhere")]
    public void The_menu_opens_if_a_scene_cannot_be_loaded(string scene)
    {
        _loader.LoadScene(scene, withtransition: true, withDelay: false, seconds: 0);
        Run(1);
        Assert.Equal("MobileMainMenu", Open);
    }

    [Fact]
    public void The_progress_bar_is_full_when_the_scene_is_ready()
    {
        var shown = 0f;
        _loader.OnProgressChanged += progress => shown = progress;
        _loader.LoadScene("large", withtransition: false, withDelay: false, seconds: 0);
        // Waits in real time without stepping the world; the reporter exists only once Prepare has
        // been called.
        SpinWait.SpinUntil(() => _progress is not null, 10_000);
        _progress!.Report(0.5f);
        Run(1);
        Assert.Equal((0.5f, "boot"), (shown, Open));

        _preparation.SetResult();
        // Steps take hardly any real time, so the end of the preparation is awaited before
        // simulating on.
        SpinWait.SpinUntil(() => !_world.Scenes.IsPreparing, 10_000);
        Run(1);
        Assert.Equal((1, "large"), (shown, Open));
    }

    void Run(float seconds)
    {
        // A remainder shorter than a frame still gets a whole step.
        for (var left = seconds; left > 0; left -= Frame) _world.Step(Frame);
    }
}
