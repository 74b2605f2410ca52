using SDL;

namespace Fenholt.Desktop;

static class Program
{
    /// <summary>How long an error message stays if it is not closed.</summary>
    static readonly TimeSpan s_longestMessage = TimeSpan.FromSeconds(10);

    static int Main(string[] arguments)
    {
        Memory.KeepPicturesApart();
        var isPlaying = false;
        try
        {
            var options = Options.Parse(arguments);
            if (options.Help)
            {
                Console.WriteLine(Options.HelpText);
                return 0;
            }
            isPlaying = options is { Benchmark: false, Picture: null };
            if (isPlaying) Play(options, arguments);
            else Work(options);
            return 0;
        }
        catch (StartFailure failure)
        {
            Console.Error.WriteLine(failure.Message);
            if (isPlaying) ShowMessage(failure.Message);
            return 1;
        }
    }

    static void Play(Options options, string[] arguments)
    {
        if (RunAlone()) OwnProcess.Start(arguments).Dispose();

        bool RunAlone()
        {
            // The guard comes before the log, which a running game may still be writing.
            using var guard = new SaveGuard(UserFolders.Data);
            using var log = new LogFile(UserFolders.Data);
            return PlayCommand.Run(options, log);
        }
    }

    static void Work(Options options)
    {
        using var log = new LogFile();
        if (options.Picture is { } file) PictureCommand.Run(options, file);
        else Benchmark.Run(options);
    }

    /// <summary>For a player who has started the game without a terminal.</summary>
    static void ShowMessage(string text)
    {
        using var end = new Timer(static _ => System.Environment.Exit(1), null, s_longestMessage, Timeout.InfiniteTimeSpan);
        unsafe { SDL3.SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, "Fenholt", text, null); }
    }
}
