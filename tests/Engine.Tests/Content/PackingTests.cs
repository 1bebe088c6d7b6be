/*
 * Packs a small set of content into bundle files and checks what comes out when they are opened
 * again. Pack opens a host of its own, registers a converter for ".sound" and writes to a named
 * folder below the temporary one. Packs made by the same test share the "kept" folder, from which
 * unchanged conversions are taken. xUnit creates a new instance for each test, so folder, files
 * and the conversion count start afresh, and Dispose removes the folder.
 */
using System.Text;

namespace Engine.Tests.Content;

public sealed class PackingTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("pack").FullName;

    private readonly MemorySource files = new()
    {
        ["builtin/layers"] = """{ "Default": 0, "Obstacle": 16 }""",
        ["builtin/Start.scene"] = """{ "nodes": { "First": {} } }""",
        ["scenes/Menu.scene"] = """{ "nodes": { "House": {} } }""",
        ["resources/Base.prefab"] = """{ "layer": "Obstacle", "children": { "Door": {} } }""",
        ["resources/House.prefab"] = """{ "from": "Base.prefab", "children": { "Roof": {} } }""",
        ["resources/Audio/Hit.sound"] = """{ "length": 1 }""",
        ["pictures/Star.svg"] = """<svg xmlns="http://www.w3.org/2000/svg" width="10" height="20" data-slice="1 2 3 4"/>""",
        ["later.txt"] = "Gone.txt",
    };

    /// <summary>
    /// Raised through Interlocked, so the count stays right even when files are converted on
    /// several threads.
    /// </summary>
    private int conversions;

    private sealed class RedPictures : IPictureDecoder
    {
        /// <summary>
        /// Must return exactly width times height pixels; one plain colour is enough, as the tests
        /// look only at sizes and borders.
        /// </summary>
        public Color32[] Decode(PictureFile file) => [.. Enumerable.Repeat(new Color32(255, 0, 0), file.Width * file.Height)];
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private string Pack(string name)
    {
        using TestHost host = new(new HostOptions { Content = files, Pictures = new RedPictures() });
        ContentReaders.AddPacking(".sound", file =>
        {
            Interlocked.Increment(ref conversions);
            return Encoding.UTF8.GetBytes("samples for " + file.Doc["length"]);
        });
        string to = Path.Combine(folder, name);
        // "kept" lies beside the output folders and not inside one, so that a later Pack with
        // another name finds the earlier results.
        new ContentPacker(ContentStore.Current, Path.Combine(folder, "kept")).Pack(to);
        return to;
    }

    [Fact]
    public void Packed_content_opens_to_the_same_objects()
    {
        using PackedSource packed = new(Pack("out"));
        using TestHost host = new(packed);
        // The manifest is a bundle too, fetched under the folder's own name. Its Bundle is read
        // only after a frame has run.
        BundleFetch list = BundleCache.Fetch(Assets.Folder + "/StreamingAssets", default);
        host.Frame();
        BundleManifest manifest = (BundleManifest)list.Bundle!.Load("AssetBundleManifest")!;
        Assert.Equal(["bundleresources", "bundlescenes"], manifest.Names);

        BundleFetch fetch = BundleCache.Fetch(Assets.Folder + "/bundleresources", default);
        host.Frame();
        // Names are in lower case and carry the ending of the packed form: .svg became .png and
        // .sound became .wav. Loading still accepts "House.prefab" with its capital.
        Assert.Equal(["pictures/star.png", "resources/audio/hit.wav", "resources/base.prefab", "resources/house.prefab"],
            fetch.Bundle!.Names);
        Node house = (Node)fetch.Bundle.Load("resources/House.prefab")!;
        // Layer 16 and the first child, Door, come from Base.prefab; Roof is added behind it and
        // so has index 1.
        Assert.Equal(("House", 16, 2, "Roof"), (house.Name, house.Layer, house.ChildCount, house.Child(1).Name));
        Assert.Equal("Gone.txt", Encoding.UTF8.GetString(packed.Read("later.txt")!));
        Assert.Equal("samples for 1", Encoding.UTF8.GetString(packed.Read("resources/Audio/Hit.wav")!));
        // The svg says 10 by 20. The sprite keeps that size, while its texture is 20 pixels wide,
        // two for each unit.
        Sprite star = (Sprite)fetch.Bundle.Load("pictures/Star.png", typeof(Sprite))!;
        Assert.Equal((new Vector2(10, 20), new Vector4(1, 2, 3, 4), 20), (star.Size, star.Border, star.Texture.Width));
        // Without a type the same name gives the texture, which has to be the one the sprite uses.
        Assert.Same(fetch.Bundle.Load("pictures/Star.png"), star.Texture);
        Scenes.Load("Start");
        Assert.NotNull(Scenes.Find("First"));
    }

    [Fact]
    public void A_bundle_whose_own_list_is_damaged_is_not_there_in_any_version()
    {
        string to = Pack("damaged"), file = Path.Combine(to, "bundleresources");
        byte[] bytes = File.ReadAllBytes(file);
        // A zip archive lists its entries at the end, each record starting with this signature.
        // Raising the first byte of the last one turns P into Q, so the list can no longer be read
        // although the packed data is untouched.
        bytes[bytes.AsSpan().LastIndexOf("PK\x1\x2"u8)]++;
        File.WriteAllBytes(file, bytes);
        using PackedSource packed = new(to);
        Assert.False(packed.CanOpen("bundleresources", default));
        Assert.True(packed.CanOpen("bundlescenes", default));
    }

    [Fact]
    public void A_folder_may_be_named_with_its_last_slash() =>
        Assert.NotNull(new FolderSource(Path.Combine(TestHost.Repository, "content") + "/").Read("builtin/layers"));

    [Fact]
    public void The_same_content_gives_the_same_bytes_and_converts_only_what_has_changed()
    {
        string first = Pack("first"), second = Pack("second");
        Assert.Equal(1, conversions);
        // Equal bytes mean that nothing which differs between runs, such as the time or the output
        // folder, gets into a bundle.
        foreach (string name in new[] { "StreamingAssets", "bundleresources", "bundlescenes" })
            Assert.Equal(File.ReadAllBytes(Path.Combine(first, name)), File.ReadAllBytes(Path.Combine(second, name)));

        // A new text for the sound calls for a second conversion, and the manifest has to differ
        // as well.
        files["resources/Audio/Hit.sound"] = """{ "length": 2 }""";
        string third = Pack("third");
        Assert.Equal(2, conversions);
        Assert.NotEqual(File.ReadAllText(Path.Combine(first, "StreamingAssets")), File.ReadAllText(Path.Combine(third, "StreamingAssets")));
    }
}
