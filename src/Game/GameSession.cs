using Fenholt.Level;
using Fenholt.Scenes;

namespace Fenholt;

public sealed record GameSetup
{
    /// <summary>The shipped files: art, data, sound.</summary>
    public required string ContentFolder { get; init; }

    /// <summary>Saves, accounts and preferences.</summary>
    public required string DataFolder { get; init; }

    public string Version { get; init; } = "v.0.1.0";

    /// <summary>None where nothing will be drawn.</summary>
    public ArtLibrary? Art { get; init; }
    public int? Seed { get; init; }
    public TimeProvider Clock { get; init; } = TimeProvider.System;
}

/// <summary>The whole game without a window: the program, its pictures and the tests each drive one.</summary>
public sealed class GameSession : IDisposable
{
    const float FrameSeconds = 1 / 60f;

    /// <summary>What the player comes to when the program starts.</summary>
    public const string FirstScene = "clips-pig";

    readonly Preferences _preferences;

    public GameSession(GameSetup setup)
    {
        Host = new AppHost(setup.Version, setup.DataFolder);
        _preferences = new Preferences(Path.Combine(setup.DataFolder, "preferences.json"));
        World = new World(new WorldOptions
        {
            Scenes = SceneList.All,
            Seed = setup.Seed,
            Clock = setup.Clock,
            Art = setup.Art,
            Install = bindings =>
            {
                bindings.Bind(Host);
                bindings.Bind(_preferences);
            },
        });
        CollisionLayers.Apply(World.Physics.Layers);
        if (setup.Art is { } art) World.Drawing.Fonts.Pictures = name => art.Sprite($"icons/{name}");
    }

    public World World { get; }
    public AppHost Host { get; }

    public void Open(string? scene) => World.Scenes.Load(scene ?? FirstScene);

    /// <summary>Opens a scene and runs the game until it is there.</summary>
    public void GoTo(string scene)
    {
        var loading = World.Scenes.Load(scene);
        while (!loading.IsDone)
        {
            if (loading.Progress < 0.9f) Thread.Sleep(1);
            World.Step(FrameSeconds);
        }
        if (loading.HasFailed) throw new InvalidOperationException($"The scene \"{scene}\" cannot be opened");
    }

    /// <summary>Hurries the clock, so that sky, lamps and whatever else follows it are where they belong.</summary>
    public void GoToHour(float hour)
    {
        const float Haste = 120;
        const int LongestWay = 600;
        World.Step(FrameSeconds);
        if (World.Scenes.Find<DayNightCycle>() is not { } cycle) return;
        var tick = cycle.tick;
        cycle.tick = Haste;
        for (var frame = 0; frame < LongestWay && cycle.dayTime.ToHours(ignoreDays: true) < hour; frame++) World.Step(FrameSeconds);
        cycle.tick = tick;
    }

    public void Run(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds / FrameSeconds); frames > 0; frames--) World.Step(FrameSeconds);
    }

    public void Dispose()
    {
        World.Dispose();
        _preferences.Dispose();
    }
}
