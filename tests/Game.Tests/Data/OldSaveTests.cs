using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;

namespace Fenholt.Tests;

/// <summary>
/// A village of the first releases, saved on its fourth morning, opens in today's game. Of its balance table, the file has kept
/// only what everybody could bear.
/// </summary>
public sealed class OldSaveTests : IDisposable
{
    readonly Computer _computer = new();

    public void Dispose() => _computer.Dispose();

    [Fact]
    public void A_village_of_the_first_releases_is_found_as_it_was_left()
    {
        _computer.StartToMenu();
        var player = _computer.User.dataAccessor.uid;
        _computer.Quit();
        File.Delete(_computer.CloudPath);
        var text = File.ReadAllText(Path.Combine(Here(), "OldSave.json")).Replace("{uid}", player);
        File.WriteAllText(_computer.SavePath, text);

        using var log = new LogRecord();
        _computer.StartToMenu();
        _computer.Loader.LoadScene(SceneNames.Level, withtransition: true, withDelay: false, seconds: 0);
        _computer.RunUntil(() => _computer.Scene == SceneNames.Level);
        _computer.Game.Run(1);
        Assert.Empty(log.Errors);

        var (before, now) = (JsonNode.Parse(text)!, _computer.User);
        var level = _computer.World.Scenes.Active;
        Assert.Equal((542, 79), (_computer.Coins, now.resources.tryGetResourceCount("gems")));
        Assert.Equal("4", level.Find<Watch>()!.dayText.Text);
        var map = before["user_progress"]!["maps"]!["map-1"]!;
        foreach (var (id, saved) in map["user_structures"]!.AsObject())
        {
            var building = level.FindAll<Building>(includeInactive: true).Single(building => building.buildingID == id);
            Assert.Equal((id, saved!["level"]!.GetValue<int>(), $"{saved["status"]}"), (id, building.level, $"{building.state}"));
            // Today's walls bear more than those of then.
            if (building.state == Building.State.Idle) Assert.Equal((id, 1), (id, building.integrity.hpPercent));
        }
        Assert.Subset(
            level.FindAll<UnitObject>(includeInactive: true).Select(static unit => unit.unitID).ToHashSet(),
            map["user_units"]!.AsObject().Select(static saved => saved.Key).ToHashSet());
    }

    static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
