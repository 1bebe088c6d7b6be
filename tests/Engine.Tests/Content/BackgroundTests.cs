/*
 * Checks loading on another thread: results must arrive in order and spread over several frames,
 * values must be made off the main thread, and a damaged bundle must not open. Run steps frames
 * until a condition holds and returns how many it took, which is the measure of the spreading.
 * Fetch starts a host of its own over a packed folder, so that calling it twice stands for two
 * runs of a program.
 */
using System.Diagnostics;

namespace Engine.Tests.Content;

public sealed class BackgroundTests
{
    private static readonly HostOptions Live = new() { Content = Files(), TestClock = false };

    private static MemorySource Files()
    {
        MemorySource files = new() { ["resources/Last.prefab"] = """{ "children": { "A": { "from": "Node0.prefab" } } }""" };
        // Three hundred files of fifty nodes each give enough work that handing it over must take
        // more than three frames.
        for (int i = 0; i < 300; i++)
            files["resources/Node" + i + ".prefab"] =
                """{ "children": { "Leaf*50": { "at": [1, 2, 3], "BoxCollider": { "Size": [1, 1, 1] } } } }""";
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
            // Checked before each frame: no load may be done behind the first unfinished one. With
            // all done, FindIndex gives -1 and the run ends.
            int first = loads.FindIndex(load => !load.IsDone);
            Assert.True(first < 0 || loads.FindLastIndex(load => load.IsDone) < first);
            return first < 0;
        });
        Assert.True(frames > 3, "everything came in " + frames + " frames");
        Assert.All(loads, load => Assert.True(load.Asset != null));
    }

    [Fact]
    public void What_was_read_ahead_is_made_a_little_in_each_frame_too()
    {
        MemorySource files = Files();
        // Any text may name a file.
        files["resources/All.prefab"] =
            "{ \"children\": {" + string.Join(',', Enumerable.Range(0, 300).Select(i => $$"""
                "{{i}}": { "tag": "Node{{i}}.prefab" }
                """)) + "} }";
        using TestHost host = new(Live with { Content = files });
        Assets.ReadAhead("resources/All.prefab");
        bool read = false;
        // Asked for after the read-ahead; the load below, whose frames are counted, waits until
        // this callback has come.
        ContentStore.Current.Later(() => read = true);
        Run(host, () => read);
        EngineObject? made = null;
        ContentStore.Current.LoadLater("resources/All.prefab", typeof(Node), asset => made = asset);
        // Frames that wait for the other thread would count too.
        Thread.Sleep(100);
        int frames = Run(host, () => made != null);
        Assert.True(frames > 3, "everything came in " + frames + " frames");
        Assert.Equal(300, ((Node)made!).ChildCount);
    }

    [Fact]
    public void What_words_make_of_their_values_is_made_in_the_background_and_once_for_equal_nodes()
    {
        MemorySource files = new() { ["resources/A.prefab"] = """{ "children": { "Post*2": { "shapes": [{ "box": [1, 1, 1] }], "mark": 0 } } }""" };
        using TestHost host = new(new HostOptions { Content = files, TestClock = false });
        List<bool> onMain = [];
        // The first function makes the value and notes which thread it runs on; the second does
        // nothing.
        ContentReaders.AddWord("mark", (_, _) => { onMain.Add(MainThread.IsCurrent); return ""; }, static (_, _, _) => { });
        EngineObject? read = null;
        ContentStore.Current.LoadLater("resources/A.prefab", typeof(Node), asset => read = asset);
        Run(host, () => read != null);
        // One entry for two equal nodes, and false: the value was made once, off the main thread.
        Assert.False(Assert.Single(onMain));
        Node root = (Node)read!;
        // A box has four corners for each of its six faces.
        Assert.Equal(24, root.Child(0).Get<MeshFilter>()!.Mesh!.Positions.Length);
        Assert.Same(root.Child(0).Get<MeshFilter>()!.Mesh, root.Child(1).Get<MeshFilter>()!.Mesh);
    }

    [Fact]
    public void A_damaged_bundle_is_none_even_when_it_was_good_before()
    {
        string folder = Directory.CreateTempSubdirectory("pack").FullName;
        try
        {
            using (TestHost packing = new(Files())) new ContentPacker(ContentStore.Current, Path.Combine(folder, "kept")).Pack(folder);
            string file = Path.Combine(folder, "bundleresources");
            Hash128 version = Fetch(folder, damaged: false);
            byte[] bytes = File.ReadAllBytes(file);
            // A byte of 255 wraps to 0, so the content changes whatever it was.
            bytes[^1]++;
            File.Delete(file);
            File.WriteAllBytes(file, bytes);
            // The version comes from the source's list and not from the bundle's bytes, so it
            // stays the same after the damage.
            Assert.Equal(version, Fetch(folder, damaged: true));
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
            // Ends the test instead of hanging when the other thread never delivers.
            Assert.True(Stopwatch.GetElapsedTime(started) < TimeSpan.FromSeconds(30));
            host.Frame();
            Thread.Yield();
        }
        return frames;
    }

    /// <summary>A run of its own; the answer is the version that the list names.</summary>
    private static Hash128 Fetch(string folder, bool damaged)
    {
        using PackedSource source = new(folder);
        using TestHost host = new(new HostOptions { Content = source, DataFolder = folder });
        Hash128 version = source.Versions!["bundleresources"];
        // Known since the run in which it was good.
        Assert.Equal(damaged, BundleCache.Has("bundleresources", version));
        BundleFetch fetch = BundleCache.Fetch(Assets.Folder + "/bundleresources", version);
        host.Frame();
        // Being known from before must not let changed bytes through.
        Assert.Equal(!damaged, fetch.Bundle is not null);
        return version;
    }
}
