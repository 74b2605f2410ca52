/*
 * Runs BootstrapServicesInitializer in a world with one scene and feeds it services whose outcome
 * is set in advance. Run names them s0, s1 and so on, subscribes to the events of the initializer
 * and lets the world step. What is announced ends up as text in _told, whose order the tests
 * compare.
 */
namespace Fenholt.Tests;

public class ServicesInitializerTests
{
    readonly List<string> _told = [];

    [Fact]
    public void The_progress_bar_advances_equally_for_each_service()
    {
        // Each of four services is worth 0.25. The second reports half of its own work, which
        // gives 0.25 + 0.5 * 0.25 = 0.375. Services that fail or throw still advance the bar, as
        // they are not critical.
        Run(new Service(), new Service { Reports = 0.5f }, new Service { Fails = true }, new Service { Throws = true });
        Assert.Equal(["0 s0", "0.25 s1", "0.375 half", "0.5 s2", "0.75 s3", "1 s3", "finished"], _told);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void No_service_starts_after_a_critical_one_has_failed(bool fails, bool throws)
    {
        using var log = new LogRecord();
        Run(new Service { Fails = fails, Throws = throws, criticalService = true }, new Service());
        // A start of the second service would add an entry for s1, and a completed run would add
        // "finished".
        Assert.Equal(["0 s0", "window"], _told);
        Assert.StartsWith("Failed to initialize service s0", log.Errors.Single());
    }

    void Run(params Service[] services)
    {
        var window = new ServicesInitFailedWindow { RestartGameBut = new(), infoText = new() };
        var starter = new BootstrapServicesInitializer
        {
            servicesInitFailedWindow = window,
            servicesInitializationOrder = [.. services.Select((service, i) => new BootstrapServicesInitializer.ServiceToInithandler($"s{i}", service))],
        };
        // Subscribed before the scene is loaded, so that the first announcement is not missed.
        starter.onOperationFinished += () => _told.Add("finished");
        starter.onInitProgressChange += (progress, name) => _told.Add(FormattableString.Invariant($"{progress} {name}"));
        using var world = new World(new WorldOptions
        {
            Language = English.Language,
            Install = bindings => bindings.Bind(new AppHost("", "")),
            Scenes =
            [
                new("boot", scene =>
                {
                    scene.Add(new SceneObject { Components = { starter } });
                    // Added inactive, so an active window at the end means that the initializer
                    // has opened it.
                    scene.Add(new SceneObject { Active = false, Components = { window } });
                }),
            ],
        });
        world.Scenes.Load("boot");
        for (var frame = 0; frame < 600; frame++) world.Step(0.1f);
        if (window.Object.Active) _told.Add("window");
    }

    sealed class Service : IInitWithProgress
    {
        public float Reports { get; init; }
        public bool Fails { get; init; }
        public bool Throws { get; init; }
        public bool criticalService { get; init; }
        public event Action<InitProgress>? onProgressChanged;

        public async Task<OperationEndStatus> Initialize()
        {
            // Makes the caller receive an unfinished task, so the report and the outcome come
            // later.
            await Task.Yield();
            // Reports only switches the report on; the amount comes from Half.
            if (Reports > 0) onProgressChanged!(new Half());
            if (Throws) throw new IOException("no disk");
            return Fails ? OperationEndStatus.Failed : OperationEndStatus.Success;
        }
    }

    sealed class Half : InitProgress
    {
        public override float percent => 0.5f;
        public override Phrase message => "half";
    }
}
