/*
 * Presses the rows of the tools page, apart from those in s_others, and lets the log decide
 * whether they worked: the constructor subscribes Take to Log.Written, which gathers errors,
 * exceptions and failed assertions in _failures. Log.Written is static and outlives a test, so
 * Dispose has to unsubscribe. A separate test logs the user's document within a running game.
 */
namespace Fenholt.Tests;

public sealed class ToolsPageTests : IDisposable
{
    /// <summary>They end the run or need a cloud, which a page does not have.</summary>
    static readonly string[] s_others = ["Load the last save", "Set the save aside", "Log the cloud's document", "Win the day", "Lose the day"];

    readonly List<string> _failures = [];

    public ToolsPageTests() => Log.Written += Take;

    public void Dispose() => Log.Written -= Take;

    /// <summary>Runs every example and tool. None may fail.</summary>
    [Fact]
    public void Every_row_of_the_tools_page_works()
    {
        using var page = new OpenPage("tools");
        var rows = page.World.Scenes.Active.Roots.Single(static root => root.Name == "Cheats panel").GetAllBelow<Selectable>();
        // Without this range an empty list would pass, as the loop would have nothing to press.
        Assert.InRange(rows.Count, 40, 150);
        foreach (var row in rows.Where(static row => !s_others.Contains(OpenPage.TextOf(row))))
        {
            // The row's name goes in first, so a row that works leaves exactly one entry, and a
            // failed Assert.Single shows the name next to the error.
            _failures.Add(OpenPage.TextOf(row));
            row.Select();
            page.Tap(Key.Enter);
            Assert.Single(_failures);
            _failures.Clear();
        }
        // Errors that come later than the key press get four more seconds to arrive.
        page.Run(4);
        Assert.Empty(_failures);
    }

    [Fact]
    public void The_document_in_the_cloud_can_be_logged()
    {
        using var computer = new Computer();
        computer.StartToMenu();
        var told = new List<string>();
        // Take keeps failures only, so a second listener gathers each text.
        Log.Written += Hear;
        var sender = new TestDataSender();
        computer.World.Scenes.Active.Add(new SceneObject { Components = { sender } });
        computer.World.Tasks.Post(sender.GetUser);
        for (var frame = 0; frame < 60; frame++) computer.Game.StepPatiently();
        Log.Written -= Hear;
        Assert.Contains(told, text => text.StartsWith("uid: ", StringComparison.Ordinal));

        void Hear(LogEntry entry) => told.Add(entry.Text);
    }

    void Take(LogEntry entry)
    {
        if (entry.Level is LogLevel.Error or LogLevel.Exception or LogLevel.Assert) _failures.Add(entry.Text);
    }
}
