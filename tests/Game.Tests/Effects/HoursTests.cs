/*
 * Sets a game session on the strip to a given hour, runs it for a second and compares what the
 * scene then shows: sky, lamps, light, haze and celestial body. Each case gets a new session with
 * the same seed and its own data folder.
 */
namespace Fenholt.Tests;

/// <summary>Checks the strip at several hours.</summary>
public sealed class HoursTests : IDisposable
{
    readonly TempFolder _data = new();
    readonly GameSession _game;

    public HoursTests()
    {
        _game = new GameSession(new GameSetup { DataFolder = _data.Path, Seed = 1 });
        _game.GoTo("strip");
    }

    public void Dispose()
    {
        // The session goes first, as its data lies in the folder.
        _game.Dispose();
        _data.Dispose();
    }

    [Theory]
    [InlineData(5, "morning", false, 1)]
    [InlineData(12, "day", false, 1)]
    [InlineData(15.8f, "evening", false, 0.9f)]
    [InlineData(20, "night", true, 0.5f)]
    public void Sky_lamps_and_light_match_the_hour(float hour, string sky, bool lampsBurn, float brightest)
    {
        _game.GoToHour(hour);
        _game.Run(1);
        Assert.Equal(sky, TopSky());
        Assert.All(All<TimedLight>(), lamp => Assert.Equal(lampsBurn, lamp.Require<PointLight>().Enabled));
        var light = All<DayLight>().Single();
        // Green serves as the measure of brightness; an expected 0.9 allows 0.75 to 1.
        Assert.InRange(light.Color.G, brightest - 0.15f, brightest + 0.1f);
        // Haze counts as blue if its blue is more than one and a half times its red, which must
        // hold exactly when the lamps burn.
        Assert.Equal(lampsBurn, light.Haze.B > light.Haze.R * 1.5f);
        Assert.Equal(lampsBurn, All<Celestial>().Single().Object.Name == "moon");
    }

    /// <summary>The top-most sky with an opacity of more than half.</summary>
    string TopSky() => All<SpriteRenderer>()
        .Where(sky => sky is { Layer: SortingLayer.Sky, Repeats: true, Color.A: > 0.5f }).MaxBy(sky => sky.Order)!.Object.Name;

    List<T> All<T>() where T : class => _game.World.Scenes.Active.FindAll<T>();
}
