/*
 * Checks how the built-in bundles are opened at the start. Deliveries written to a temporary
 * folder, each lacking something, must end the program with exit code 1 and a logged reason that
 * speaks of a bundle. With the usual content, the number of frames that opening takes shows
 * whether a bundle came through the cache or was known already.
 */
using System.IO.Compression;

namespace Game.Tests;

public sealed class BundleTests
{
    private const string BothBundles = """
        { "bundleresources": "00000000000000000000000000000001", "bundlescenes": "00000000000000000000000000000001" }
        """;

    /// <summary>A delivery whose files are there as asked.</summary>
    private static HostOptions Delivery(TempFolder folder, string list, params string[] bundles)
    {
        File.WriteAllText(folder.File("StreamingAssets"), list);
        Directory.CreateDirectory(folder.File("builtin"));
        File.Copy(Path.Combine(TestHost.Repository, "content", "builtin", "layers"), folder.File("builtin/layers"));
        // These archives are valid but empty, so even the row with a full list and both files has
        // to fail.
        foreach (string bundle in bundles) ZipFile.Open(folder.File(bundle), ZipArchiveMode.Create).Dispose();
        return new HostOptions { Content = new PackedSource(folder.Path), Types = [typeof(ResLoad).Assembly] };
    }

    /// <summary>
    /// The rows go from an unreadable list over one without entries and one with a single entry to
    /// a missing file and finally to bundles with nothing in them.
    /// </summary>
    [Theory]
    [InlineData("not a list")]
    [InlineData("{ }", "bundleresources", "bundlescenes")]
    [InlineData("""{ "bundleresources": "00000000000000000000000000000001" }""", "bundleresources", "bundlescenes")]
    [InlineData(BothBundles, "bundleresources")]
    [InlineData(BothBundles, "bundleresources", "bundlescenes")]
    public void Without_its_bundles_the_program_ends_with_a_reason(string list, params string[] bundles)
    {
        using TempFolder folder = new();
        StringWriter log = new();
        using TestHost host = new(Delivery(folder, list, bundles) with { Log = log });
        RoutineHandle opening = Routines.Shared.Run(ResLoadBase.LoadBuiltinAssetBundles());
        host.Until(() => !opening.IsRunning);
        Assert.Equal((true, 1), (host.QuitRequested, host.ExitCode));
        // First throws when no error line was logged, so a silent end fails the test too.
        string reason = log.ToString().Split('\n').First(line => line.Contains("error: ", StringComparison.Ordinal));
        Assert.Contains("bundle", reason, StringComparison.Ordinal);
    }

    [Fact]
    public void A_new_version_goes_through_the_cache_and_a_known_one_is_opened_at_once()
    {
        using TestHost host = new(null, typeof(ResLoad).Assembly);
        // The calls run from left to right, so the first one fills the cache and the second one
        // finds it filled.
        int first = Open(), known = Open();
        Assert.True(known < first);
        BundleCache.Clear("bundlescenes");
        // Clearing one of the two bundles is enough to make opening as long as the first time.
        Assert.Equal(first, Open());

        int Open()
        {
            int before = Time.FrameCount;
            RoutineHandle opening = Routines.Shared.Run(ResLoadBase.LoadBuiltinAssetBundles());
            host.Until(() => !opening.IsRunning);
            Assert.NotNull(ResLoadBase.asyncLoadQueue!.myBundle);
            return Time.FrameCount - before;
        }
    }
}
