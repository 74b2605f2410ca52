/*
 * Checks that Preferences carries values in a JSON file from one instance to the next, and how it
 * copes when that file is damaged, locked or cannot be written. The tests imitate a restart by
 * flushing one instance and opening a second one on the same path. xUnit builds a new object of
 * this class for each test case, so each case has its own temporary folder, which Dispose removes.
 */
using System.Collections.Concurrent;

namespace Fenholt.Engine.Tests;

public sealed class PreferencesTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    /// <summary>
    /// The property hides the class System.IO.Path inside this class, so that class has to be
    /// written with its namespace here.
    /// </summary>
    string Path => System.IO.Path.Combine(_folder, "preferences.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Values_are_kept_for_the_next_run()
    {
        var first = new Preferences(Path);
        first.SetInt("days", 3);
        first.SetFloat("volume", 0.1f);
        first.SetString("name", "Ünal \"the\" pig");
        first.SetInt("gone", 1);
        first.Delete("gone");
        first.Flush();

        var second = new Preferences(Path);
        Assert.Equal((3, 0.1f, "Ünal \"the\" pig"), (second.GetInt("days"), second.GetFloat("volume"), second.GetString("name")));
        Assert.False(second.Has("gone"));
        // The key exists but holds a string, so reading it as a number yields the fallback 7
        // instead of an exception.
        Assert.Equal(7, second.GetInt("name", otherwise: 7));
    }

    [Theory]
    [InlineData("{ \"days\": 3,")]
    [InlineData("[1]")]
    [InlineData("")]
    public void An_unreadable_file_is_renamed_and_reported_in_one_line(string content)
    {
        File.WriteAllText(Path, content);
        var lines = new ConcurrentQueue<LogEntry>();
        // The event is static, so entries of tests that run at the same time can arrive too, from
        // other threads. Hence the concurrent queue, and the search for the path of the renamed
        // file below.
        Log.Written += lines.Enqueue;
        var preferences = new Preferences(Path);
        Log.Written -= lines.Enqueue;

        preferences.SetInt("days", 4);
        preferences.Flush();
        Assert.Equal(4, new Preferences(Path).GetInt("days"));
        var aside = Assert.Single(Directory.GetFiles(_folder), file => file != Path);
        Assert.Equal(content, File.ReadAllText(aside));
        Assert.Single(lines, line => line.Text.Contains(aside) && !line.Text.Contains('\n'));
    }

    [Fact]
    public void Each_owner_has_separate_values_and_one_can_take_over_older_ones()
    {
        var device = new Preferences(Path);
        device.SetInt("gift", 1);
        device.Of("Ann").SetInt("gift", 2);
        var (first, other) = (device.Of("Bob", inherits: true), device.Of("Cid"));
        Assert.Equal((1, 2, false), (first.GetInt("gift"), device.Of("Ann").GetInt("gift"), other.Has("gift")));

        first.SetString("player", "Bob");
        first.SetInt("days", 3);
        other.SetInt("days", 4);
        // Cid's own days, 4, win over Bob's 3, while the player entry arrives as "Cid" although it
        // held "Bob".
        device.HandOver("Bob", "Cid");
        device.Flush();
        other = new Preferences(Path).Of("Cid", inherits: true);
        Assert.Equal((1, 4, "Cid"), (other.GetInt("gift"), other.GetInt("days"), other.GetString("player")));
        Assert.False(new Preferences(Path).Of("Bob").Has("gift"));
    }

    [Fact]
    public void Values_that_found_no_room_on_the_disk_are_written_at_the_end()
    {
        // A file in the folder's place fails every write, as a full disk does.
        var folder = System.IO.Path.Combine(_folder, "device");
        File.WriteAllText(folder, "");
        var path = System.IO.Path.Combine(folder, "preferences.json");
        var preferences = new Preferences(path);
        preferences.SetInt("gift", 1);
        // This write fails without an exception, and the value has to stay pending so that Dispose
        // can write it once the path is free.
        preferences.Flush();
        File.Delete(folder);
        preferences.Dispose();
        Assert.Equal(1, new Preferences(path).GetInt("gift"));
    }

    [Fact]
    public void A_locked_file_is_waited_for_and_never_replaced()
    {
        File.WriteAllText(Path, "{ \"days\": 3 }");
        var held = File.Open(Path, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        Assert.Throws<UnreadableFileException>(() => new Preferences(Path));
        // The release is scheduled only after the first attempt has thrown. The second constructor
        // must keep trying for longer than these 200 ms.
        Task.Delay(200).ContinueWith(_ => held.Dispose());
        Assert.Equal(3, new Preferences(Path).GetInt("days"));
        Assert.Single(Directory.GetFiles(_folder));
    }
}
