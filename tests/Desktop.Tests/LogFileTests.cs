/*
 * Logs the same exception twice while standard error is replaced, and checks that a repeated stack
 * trace is left out and that a failing terminal does no harm.
 */
using Fenholt.Engine;

namespace Fenholt.Desktop.Tests;

public class LogFileTests
{
    [Fact]
    public void Without_a_file_the_terminal_shows_each_stack_trace_once()
    {
        using var terminal = new StringWriter();
        LogTwice(terminal);
        // Split gives one piece more than there are matches, so three mentions of the message make
        // four pieces.
        Assert.Equal(3, terminal.ToString().Split("It broke").Length - 1);
        Assert.Single(terminal.ToString().Split('\n'), static line => line.Contains($"   at {typeof(LogFileTests).FullName}"));
    }

    /// <summary>The terminal's output may go to a file on the disk that the save does not fit on.</summary>
    [Fact]
    public void An_error_that_cannot_be_shown_does_not_end_the_game() => LogTwice(new FullDisk());

    static void LogTwice(TextWriter terminal)
    {
        var before = Console.Error;
        Console.SetError(terminal);
        try
        {
            // Created after the redirection and disposed before the finally block restores the old
            // writer, so the log's whole life falls within it.
            using var log = new LogFile();
            try { throw new InvalidOperationException("It broke"); }
            catch (InvalidOperationException error)
            {
                Log.Exception(error);
                Log.Exception(error);
            }
        }
        finally { Console.SetError(before); }
    }

    /// <summary>
    /// Fails only for whole lines of text. The test that uses it has no assertion: it passes if no
    /// IOException escapes from LogTwice.
    /// </summary>
    sealed class FullDisk : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("No space left on device");
    }
}
