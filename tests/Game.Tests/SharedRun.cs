using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestFramework("Fenholt.Tests.SharedRun", "Game.Tests")]
[assembly: TestCollectionOrderer("Fenholt.Tests.LongestFirst", "Game.Tests")]

namespace Fenholt.Tests;

/// <summary>Lets several programs share one run of the tests: whoever is free takes the next class that nobody else has.</summary>
public sealed class SharedRun(IMessageSink sink) : XunitTestFramework(sink)
{
    /// <summary>Where each class that somebody has taken leaves a file. None: the program runs all of them.</summary>
    static readonly string? s_taken = System.Environment.GetEnvironmentVariable("FENHOLT_TAKEN");

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assembly) => new Executor(assembly, SourceInformationProvider, DiagnosticMessageSink);

    static bool Takes(ITestCollection tests)
    {
        if (s_taken is null) return true;
        try
        {
            File.Open(Path.Combine(s_taken, tests.DisplayName), FileMode.CreateNew).Dispose();
            return true;
        }
        catch (IOException) when (Directory.Exists(s_taken)) { return false; }
    }

    sealed class Executor(AssemblyName assembly, ISourceInformationProvider source, IMessageSink diagnostics)
        : XunitTestFrameworkExecutor(assembly, source, diagnostics)
    {
        protected override async void RunTestCases(IEnumerable<IXunitTestCase> cases, IMessageSink sink, ITestFrameworkExecutionOptions options)
        {
            using var runner = new Runner(TestAssembly, cases, DiagnosticMessageSink, sink, options);
            await runner.RunAsync();
        }
    }

    sealed class Runner(
        ITestAssembly assembly, IEnumerable<IXunitTestCase> cases, IMessageSink diagnostics, IMessageSink sink, ITestFrameworkExecutionOptions options)
        : XunitTestAssemblyRunner(assembly, cases, diagnostics, sink, options)
    {
        protected override Task<RunSummary> RunTestCollectionAsync(
            IMessageBus bus, ITestCollection tests, IEnumerable<IXunitTestCase> cases, CancellationTokenSource cancellation) =>
            Takes(tests) ? base.RunTestCollectionAsync(bus, tests, cases, cancellation) : Task.FromResult(new RunSummary());
    }
}

/// <summary>Nobody should begin with them when all others are done.</summary>
public sealed class LongestFirst : ITestCollectionOrderer
{
    static readonly Type[] s_longest =
    [
        typeof(PlayThroughTests), typeof(ScreenLayoutTests), typeof(SaveFileTests), typeof(WholeGameTests), typeof(GamePhaseTests),
        typeof(SettlementPlayTests), typeof(LeftDayTests), typeof(StoryTests), typeof(ThroughTheGameTests), typeof(RemoteSceneTests),
        typeof(NightSoundTests), typeof(VampireDungeonTests), typeof(LevelLessonsTests), typeof(DataInstrumentsTests), typeof(LevelRulesTests),
    ];

    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> all)
    {
        var places = s_longest.Select(static (type, place) => (type.FullName!, place)).ToDictionary();
        return all.OrderBy(tests => places.GetValueOrDefault(tests.DisplayName.Split(' ')[^1], int.MaxValue));
    }
}
