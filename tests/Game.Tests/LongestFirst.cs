using Xunit.Abstractions;

[assembly: TestCollectionOrderer("Game.Tests.LongestFirst", "Game.Tests")]

namespace Game.Tests;

/// <summary>Whoever began with one of these when all others were done would keep everybody waiting.</summary>
public sealed class LongestFirst : ITestCollectionOrderer
{
    /// <summary>Each takes longer than the one before it.</summary>
    private static readonly Type[] Long =
        [typeof(MissionRunTests), typeof(SiteWayTests), typeof(RunLeakTests), typeof(ShippedContentTests), typeof(DebugWindowTests)];

    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> testCollections) =>
        testCollections.OrderByDescending(static tests =>
            Array.FindIndex(Long, type => tests.DisplayName.EndsWith(type.FullName!, StringComparison.Ordinal)));
}
