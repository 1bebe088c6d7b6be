using System.Diagnostics;

namespace Engine.Tests.Content;

public sealed class BackgroundTests
{
    private static readonly HostOptions Live = new() { Content = Files(), TestClock = false };

    private static MemorySource Files()
    {
        MemorySource files = new() { ["resources/Last.prefab"] = """{ "children": { "A": { "from": "Node0.prefab" } } }""" };
        for (int i = 0; i < 300; i++)
            files["resources/Node" + i + ".prefab"] = """{ "children": { "Leaf*50": { "at": [1, 2, 3], "BoxCollider": { "Size": [1, 1, 1] } } } }""";
        return files;
    }

    [Fact]
    public void Background_loads_are_handed_over_in_order_a_little_in_each_frame()
    {
        using TestHost host = new(Live);
        BundleFetch fetch = BundleCache.Fetch("bundleresources", default);
        Run(host, () => fetch.IsDone);
        List<AssetLoad> loads = [];
        for (int i = 0; i < 300; i++) loads.Add(fetch.Bundle!.LoadAsync("resources/Node" + i + ".prefab"));
        loads.Add(fetch.Bundle!.LoadAsync("resources/Last.prefab"));
        Assert.DoesNotContain(loads, load => load.IsDone);

        int frames = Run(host, () =>
        {
            int first = loads.FindIndex(load => !load.IsDone);
            Assert.True(first < 0 || loads.FindLastIndex(load => load.IsDone) < first);
            return first < 0;
        });
        Assert.True(frames > 3, "everything came in " + frames + " frames");
        Assert.All(loads, load => Assert.True(load.Asset != null));
    }

    [Fact]
    public void A_version_is_read_through_once_and_a_damaged_bundle_is_none()
    {
        string folder = Directory.CreateTempSubdirectory("pack").FullName;
        try
        {
            using (TestHost packing = new(Files())) new ContentPacker(ContentStore.Current, Path.Combine(folder, "kept")).Pack(folder);
            using PackedSource source = new(folder);
            using TestHost host = new(new HostOptions { Content = source });
            Hash128 version = source.Versions!["bundleresources"];
            Assert.False(BundleCache.Has("bundleresources", version));
            Assert.NotNull(Fetch(host, version));
            Assert.True(BundleCache.Has("bundleresources", version));

            BundleCache.Clear("bundleresources");
            string file = Path.Combine(folder, "bundleresources");
            byte[] bytes = File.ReadAllBytes(file);
            bytes[^1]++;
            File.Delete(file);
            File.WriteAllBytes(file, bytes);
            Assert.Null(Fetch(host, version));
            Assert.False(BundleCache.Has("bundleresources", version));
        }
        finally { Directory.Delete(folder, recursive: true); }
    }

    /// <summary>Runs frames while other threads work; the answer is how many it took.</summary>
    private static int Run(TestHost host, Func<bool> until)
    {
        long started = Stopwatch.GetTimestamp();
        int frames = 0;
        for (; !until(); frames++)
        {
            Assert.True(Stopwatch.GetElapsedTime(started) < TimeSpan.FromSeconds(30));
            host.Frame();
            Thread.Yield();
        }
        return frames;
    }

    private static Bundle? Fetch(TestHost host, Hash128 version)
    {
        BundleFetch fetch = BundleCache.Fetch(Assets.Folder + "/bundleresources", version);
        host.Frame();
        return fetch.Bundle;
    }
}
