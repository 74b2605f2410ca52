/*
 * Puts a stored save in the place of a fresh player's save, starts the game with it and compares
 * the running level with the text of the file. Open does the shared work, from creating the player
 * to entering the level, and returns the text with the player's id filled in. The tests then read
 * the expected values from that JSON or from constants.
 */
using System.Runtime.CompilerServices;
using System.Text.Json.Nodes;

namespace Fenholt.Tests;

/// <summary>
/// Opens saves of earlier releases: one of the first, from its fourth morning, and one whose fifth day was left at one o'clock.
/// Of their balance tables, the files contain only the values for health.
/// </summary>
public sealed class OldSaveTests : IDisposable
{
    readonly Computer _computer = new();

    public void Dispose() => _computer.Dispose();

    [Theory]
    [InlineData("OldSave", 542, 79, "4")]
    [InlineData("LeftDaySave", 74, 1, "5")]
    public void An_old_save_opens_unchanged(string name, int coins, int gems, string day)
    {
        var text = Open(name);
        var (before, now) = (JsonNode.Parse(text)!, _computer.User);
        var level = _computer.World.Scenes.Active;
        Assert.Equal((coins, gems), (_computer.Coins, now.resources.tryGetResourceCount("gems")));
        Assert.Equal(day, level.Find<Watch>()!.dayText.Text);
        var map = before["user_progress"]!["maps"]!["map-1"]!;
        foreach (var (id, saved) in map["user_structures"]!.AsObject())
        {
            // Single also fails if the level has no building with this id, or two of them.
            var building = level.FindAll<Building>(includeInactive: true).Single(building => building.buildingID == id);
            Assert.Equal((id, saved!["level"]!.GetValue<int>(), $"{saved["status"]}"), (id, building.level, $"{building.state}"));
            // Walls have more health in today's balance.
            if (building.state == Building.State.Idle) Assert.Equal((id, 1), (id, building.integrity.hpPercent));
        }
        // The first set is the permitted superset. Every saved unit must be in the level, but the
        // level may have more units.
        Assert.Subset(
            level.FindAll<UnitObject>(includeInactive: true).Select(static unit => unit.unitID).ToHashSet(),
            map["user_units"]!.AsObject().Select(static saved => saved.Key).ToHashSet());
    }

    [Fact]
    public void Things_taken_before_an_update_are_not_offered_again()
    {
        Open("LeftDaySave");
        var level = _computer.World.Scenes.Active;
        // The tolerance is in hours: 0.1 is six minutes, so about 12:59 to 13:10 is accepted.
        Assert.Equal(13.08f, level.Find<DayNightCycle>()!.dayTime.ToHours(ignoreDays: true), 0.1f);
        Assert.Equal(
            [-300, 243, 244.1f, 245.2f],
            level.FindAll<Coin>().Select(static coin => coin.Position.X).Order());
        Assert.Equal(6, level.FindAll<Acorn>().Count);
        Assert.Contains(level.FindAll<FarmResources>(includeInactive: true), static heap => heap.isOnceADay && heap.resources.Count == 0);
    }

    /// <returns>The text of the opened save.</returns>
    string Open(string save)
    {
        _computer.StartToMenu();
        // The first start only creates a player, whose uid then replaces the placeholder in the
        // stored file.
        var player = _computer.User.dataAccessor.uid;
        _computer.Quit();
        // Without the copy in the cloud, the next start has only the stored save to open.
        File.Delete(_computer.CloudPath);
        var text = File.ReadAllText(Path.Combine(Here(), $"{save}.json")).Replace("{uid}", player);
        File.WriteAllText(_computer.SavePath, text);

        // Created after the first start, so that only opening the old save and its first moments
        // in the level are checked for errors.
        using var log = new LogRecord();
        _computer.StartToMenu();
        _computer.Loader.LoadScene(SceneNames.Level, withtransition: true, withDelay: false, seconds: 0);
        _computer.RunUntil(() => _computer.Scene == SceneNames.Level);
        _computer.Game.Run(1);
        Assert.Empty(log.Errors);
        return text;
    }

    /// <summary>
    /// The compiler fills in the path of this source file, so the saves are found beside it and not
    /// in the build output.
    /// </summary>
    static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
