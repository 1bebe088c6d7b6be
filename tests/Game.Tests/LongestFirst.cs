using Xunit.Abstractions;

[assembly: TestCollectionOrderer("Game.Tests.LongestFirst", "Game.Tests")]

namespace Game.Tests;

/// <summary>Whoever began with one of these when all others were done would keep everybody waiting.</summary>
public sealed class LongestFirst : ITestCollectionOrderer
{
    private static readonly Type[] Longest =
        [typeof(DebugWindowTests), typeof(Config.ShippedContentTests), typeof(RunLeakTests), typeof(Run.SiteWayTests), typeof(Run.MissionRunTests)];

    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> testCollections) =>
        testCollections.OrderByDescending(static tests => Longest.Any(type => tests.DisplayName.EndsWith(type.FullName!, StringComparison.Ordinal)));
}
