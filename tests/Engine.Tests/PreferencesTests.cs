using System.Collections.Concurrent;

namespace Fenholt.Engine.Tests;

public sealed class PreferencesTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory().FullName;

    string Path => System.IO.Path.Combine(_folder, "preferences.json");

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public void Values_come_back_in_the_next_run()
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
        Assert.Equal(7, second.GetInt("name", otherwise: 7));
    }

    [Theory]
    [InlineData("{ \"days\": 3,")]
    [InlineData("[1]")]
    [InlineData("")]
    public void An_unreadable_file_is_kept_aside_with_one_line_in_the_log(string content)
    {
        File.WriteAllText(Path, content);
        var lines = new ConcurrentQueue<LogEntry>();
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
}
