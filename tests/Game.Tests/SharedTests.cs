using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestFramework("Game.Tests.SharedTests", "Game.Tests")]

namespace Game.Tests;

/// <summary>
/// A process has one current host, so several processes run the tests, as ./test starts them: whoever is free takes the next one
/// by making a file of its name in the folder that TEST_SHARE names. Without it a process runs them all.
/// </summary>
public sealed class SharedTests(IMessageSink log) : XunitTestFramework(log)
{
    private static readonly string? Folder = Environment.GetEnvironmentVariable("TEST_SHARE");

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assemblyName) =>
        new Executor(assemblyName, SourceInformationProvider, DiagnosticMessageSink);

    private static bool Take(IXunitTestCase test)
    {
        if (Folder is null) return true;
        string file = Path.Combine(Folder, test.UniqueID);
        try { new FileStream(file, FileMode.CreateNew).Dispose(); }
        catch (IOException) when (File.Exists(file)) { return false; }
        return true;
    }

    private sealed class Executor(AssemblyName assembly, ISourceInformationProvider sources, IMessageSink log)
        : XunitTestFrameworkExecutor(assembly, sources, log)
    {
        protected override async void RunTestCases(IEnumerable<IXunitTestCase> testCases, IMessageSink results,
            ITestFrameworkExecutionOptions options)
        {
            using Runner runner = new(TestAssembly, testCases, DiagnosticMessageSink, results, options);
            await runner.RunAsync();
        }
    }

    private sealed class Runner(ITestAssembly assembly, IEnumerable<IXunitTestCase> tests, IMessageSink log, IMessageSink results,
        ITestFrameworkExecutionOptions options) : XunitTestAssemblyRunner(assembly, tests, log, results, options)
    {
        protected override async Task<RunSummary> RunTestCollectionAsync(IMessageBus bus, ITestCollection collection,
            IEnumerable<IXunitTestCase> tests, CancellationTokenSource cancelled)
        {
            RunSummary all = new();
            foreach (IXunitTestCase test in tests)
                if (Take(test)) all.Aggregate(await base.RunTestCollectionAsync(bus, collection, [test], cancelled));
            return all;
        }
    }
}
