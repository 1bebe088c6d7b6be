/*
 * Checks how bundles are fetched, what they hand out and how scenes load, over a small set of
 * files kept in memory. Open fetches a bundle and runs the one frame it needs to arrive; from then
 * on Load answers at once, while LoadAsync is done after the next frame. Note and Link are types
 * that the files name, and the test assembly that holds them is given to the host.
 */
namespace Engine.Tests.Content;

public sealed class BundleTests
{
    public sealed class Note : DataAsset
    {
        public string Text = "";
        public Note? Next;
    }

    /// <summary>
    /// The notes form a chain from One to Two to Broken, so loading the first reaches the damaged
    /// last.
    /// </summary>
    private static MemorySource Files() => new()
    {
        ["builtin/Start.scene"] = """{ "nodes": { "First": {} } }""",
        ["scenes/Menu.scene"] = """
            { "ambient": "#FF0000", "ambientIntensity": 0.5, "nodes": { "House": {}, "Door": { "Link": { "To": "#House" } } } }
            """,
        ["resources/Notes/One.asset"] = """{ "type": "Note", "Text": "1", "Next": "Notes/Two.asset" }""",
        ["resources/Notes/Two.asset"] = """{ "type": "Note", "Text": "2", "Next": "Notes/Broken.asset" }""",
        ["resources/Notes/Broken.asset"] = """{ "type": "Note", "Text": }""",
        ["resources/House.prefab"] = """{ "children": { "Door": {} } }""",
        ["pictures/Sprites/Star.svg"] = "<svg/>",
    };

    public sealed class Link : Component
    {
        public Node? To;
    }

    private static Bundle Open(TestHost host, string name = "bundleresources")
    {
        BundleFetch fetch = BundleCache.Fetch("anywhere/" + name, default);
        Assert.False(fetch.IsDone);
        host.Frame();
        return fetch.Bundle!;
    }

    [Fact]
    public void A_bundle_lists_its_names_and_gives_the_same_object_until_it_is_unloaded()
    {
        using TestHost host = new(Files(), typeof(BundleTests).Assembly);
        EngineObject early = ContentStore.Current.Load("resources/House.prefab", null)!;
        Bundle bundle = Open(host);
        // Names are in lower case and in order; the picture is listed as png though its file is
        // svg, and files of scenes and builtin are left out.
        Assert.Equal(["pictures/sprites/star.png", "resources/house.prefab", "resources/notes/broken.asset", "resources/notes/one.asset",
            "resources/notes/two.asset"], bundle.Names);

        Note one = (Note)bundle.Load("resources/Notes/One.asset")!;
        one.Text = "written at run time";
        Assert.Same(one, bundle.Load("RESOURCES/notes/one.ASSET", typeof(Note)));
        Assert.Same(one.Next, bundle.Load("resources/Notes/Two.asset"));

        Assert.Same(early, bundle.Load("resources/House.prefab"));

        bundle.Unload();
        // The variable still holds its object, but an unloaded object compares equal to null;
        // Assert.Null would look at the reference alone.
        Assert.True(one == null);
        // Loaded before the bundle was opened, so it outlives the unloading although the bundle
        // handed it out too.
        Assert.True(early != null);
        Assert.Null(bundle.Load("resources/Notes/One.asset"));
        // Opened again, the bundle makes the note anew from its file, and the text written at run
        // time is gone.
        Assert.Equal("1", ((Note)Open(host).Load("resources/Notes/One.asset")!).Text);
    }

    [Fact]
    public void What_is_missing_broken_or_another_type_is_none_and_never_throws()
    {
        using TestHost host = new(Files(), typeof(BundleTests).Assembly);
        List<string> lines = [];
        Log.Received += entry => lines.Add(entry.Text);
        Bundle bundle = Open(host);

        Assert.Null(bundle.Load("resources/Notes/Three.asset"));
        Assert.Null(bundle.Load("resources/Notes/One.asset", typeof(Node)));
        Assert.Null(bundle.Load("scenes/Menu.scene"));
        Assert.Null(bundle.Load("resources/Notes/Broken.asset"));
        Assert.Null(((Note)bundle.Load("resources/Notes/Two.asset")!).Next);
        host.Frame();
        // Broken.asset is asked for directly and again through Two, yet logged once. Column 27 is
        // the closing brace, where the value of Text is missing.
        Assert.StartsWith("resources/Notes/Broken.asset(1,27): error C101: ", Assert.Single(lines));
        Assert.Null(Open(host, "bundleother"));
    }

    [Fact]
    public void Loads_of_a_frame_are_there_at_its_end()
    {
        using TestHost host = new(Files(), typeof(BundleTests).Assembly);
        Bundle bundle = Open(host);
        AssetLoad house = bundle.LoadAsync("resources/House.prefab", typeof(Node)), missing = bundle.LoadAsync("resources/Gone.prefab");
        Assert.False(house.IsDone || missing.IsDone);
        host.Frame();
        Assert.True(house.IsDone && missing.IsDone);
        Assert.Same(bundle.Load("resources/House.prefab"), house.Asset);
        Assert.Null(missing.Asset);
    }

    [Fact]
    public void Scenes_come_from_the_build_by_name_and_from_bundles_by_path()
    {
        using TestHost host = new(Files(), typeof(BundleTests).Assembly);
        Scenes.Load("Start");
        Assert.NotNull(Scenes.Find("First"));

        SceneLoad menu = Scenes.LoadAsync("Assets/Project_Assets/BundleScenes/Menu.scene");
        host.Frame();
        // The scene is ready but held at 0.9 until Activate, which replaces the old one within the
        // call.
        Assert.Equal((0.9f, true), (menu.Progress, menu.IsReady));
        menu.Activate();
        Assert.Null(Scenes.Find("First"));
        Assert.Same(Scenes.Find("House"), Scenes.First<Link>()!.To);
        Assert.Equal((new Color(1, 0, 0), 0.5f), (Scenes.Ambient, Scenes.AmbientIntensity));
        // A scene that does not exist fails at once, without a frame.
        Assert.True(Scenes.LoadAsync("Assets/Project_Assets/BundleScenes/Gone.scene").Failed);
    }
}
