/*
 * Runs the test classes through xUnit inside this program, sharing the work with other programs
 * through a folder of marker files. Run goes through the classes, and Takes claims each one by
 * creating its file. For a claimed class, Run first finds the tests and then executes them,
 * waiting after each step for the message that it has ended. xUnit delivers these messages to
 * OnMessage, which collects the found tests, counts results and prints failures.
 */
using System.Runtime.InteropServices;
using System.Text;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Fenholt.Tests;

/// <summary>One of several programs that share a test run. Each takes the next class that no other program has taken.</summary>
/// <param name="taken">The folder with a file for each class that has been taken.</param>
sealed class SharedRun(string taken) : LongLivedMarshalByRefObject, IMessageSink
{
    /// <summary>These classes run first, because otherwise the other programs would have to wait for them at the end.</summary>
    static readonly Type[] s_longest =
    [
        typeof(PlayThroughTests), typeof(StoryTests), typeof(WholeGameTests), typeof(ScreenLayoutTests), typeof(GamePhaseTests), typeof(SettlementPlayTests),
        typeof(LeftDayTests), typeof(SaveFileTests), typeof(LeftHuntTests), typeof(SoundFilesTests), typeof(LevelLessonsTests), typeof(LevelRulesTests),
        typeof(ThroughTheGameTests), typeof(PackTests), typeof(SoakTests), typeof(SynchronizationTests),
    ];

    static readonly Options s_options = new();

    readonly List<IXunitTestCase> _cases = [];
    /// <summary>
    /// Resets itself when a wait ends, so one event serves both the search and the run of each
    /// class.
    /// </summary>
    readonly AutoResetEvent _isDone = new(false);
    int _passed, _failed, _skipped;

    public void Run()
    {
        // Reports the tests that have run so far if the program is stopped.
        using var stop = PosixSignalRegistration.Create(PosixSignal.SIGTERM, _ => Report("Stopped"));
        var assembly = typeof(SharedRun).Assembly;
        using var framework = new XunitTestFramework(this);
        using var finder = framework.GetDiscoverer(Reflector.Wrap(assembly));
        using var executor = framework.GetExecutor(assembly.GetName());
        // Evaluated lazily: a class is claimed just before it runs, which leaves the rest to the
        // other programs. Union keeps the long ones in front and drops their second appearance.
        foreach (var type in s_longest.Union(assembly.GetExportedTypes()).Where(Takes))
        {
            _cases.Clear();
            finder.Find(type.FullName, includeSourceInformation: false, this, s_options);
            _isDone.WaitOne();
            if (!TestRun.IsLong) _cases.RemoveAll(static test => test.Traits.TryGetValue("Category", out var names) && names.Contains("Slow"));
            executor.RunTests(_cases, this, s_options);
            _isDone.WaitOne();
        }
        Report(_failed > 0 ? "Failed" : "Passed");
    }

    public bool OnMessage(IMessageSinkMessage message)
    {
        switch (message)
        {
            case ITestCaseDiscoveryMessage found: _cases.Add((IXunitTestCase)found.TestCase); break;
            case IDiscoveryCompleteMessage or ITestAssemblyFinished: _isDone.Set(); break;
            case ITestPassed: _passed++; break;
            case ITestSkipped: _skipped++; break;
            case ITestFailed test: Fail($"{test.Test.DisplayName} [{test.ExecutionTime:0.0} s]", test); break;
            // Comes after ITestFailed, which carries the same information. This catches failures
            // outside a test, such as those in cleaning up.
            case IFailureInformation failure: Fail(message.GetType().Name, failure); break;
        }
        // True tells xUnit to go on.
        return true;
    }

    bool Takes(Type tests)
    {
        // Theories count too, since their attribute derives from FactAttribute.
        if (!tests.GetMethods().Any(static method => method.IsDefined(typeof(FactAttribute), inherit: true))) return false;
        try
        {
            // CreateNew fails if the file exists, so just one program can succeed for a class. If
            // the folder itself is missing, the exception is passed on instead of looking like a
            // taken class.
            File.Open(Path.Combine(taken, tests.FullName!), FileMode.CreateNew).Dispose();
            return true;
        }
        catch (IOException) when (Directory.Exists(taken)) { return false; }
    }

    /// <summary>In the format of `dotnet test`.</summary>
    void Report(string end) => Console.WriteLine($"{end}!  - Failed: {_failed}, Passed: {_passed}, Skipped: {_skipped}");

    void Fail(string name, IFailureInformation failure)
    {
        _failed++;
        var text = new StringBuilder($"  Failed {name}\n");
        // Messages and stack traces are parallel arrays, with one entry for each nested exception.
        for (var i = 0; i < failure.Messages.Length; i++) text.Append($"  {failure.Messages[i]}\n{failure.StackTraces[i]}\n");
        Console.WriteLine(text);
    }

    sealed class Options : ITestFrameworkDiscoveryOptions, ITestFrameworkExecutionOptions
    {
        /// <summary>
        /// Answers null for options of nullable types, so xUnit falls back to its defaults.
        /// </summary>
        public T GetValue<T>(string name) => default!;
        public void SetValue<T>(string name, T value) { }
    }
}
