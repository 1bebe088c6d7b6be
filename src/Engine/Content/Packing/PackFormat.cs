using System.Buffers.Binary;

namespace Engine;

/// <summary>What packing and opening bundles have to agree on.</summary>
internal static class PackFormat
{
    /// <summary>The file with the names and versions of all bundles.</summary>
    public const string List = "StreamingAssets";
    /// <summary>The folder that is needed before any bundle is open, and stays one.</summary>
    public const string BuiltIn = "builtin/";

    /// <summary>The bundles and the folders that they hold.</summary>
    public static IReadOnlyDictionary<string, string[]> Bundles { get; } = new SortedDictionary<string, string[]>(StringComparer.Ordinal)
    {
        ["bundleresources"] = ["resources/", "pictures/"],
        ["bundlescenes"] = ["scenes/"],
    };

    public static Hash128 Version(ReadOnlySpan<byte> hash) =>
        new(BinaryPrimitives.ReadUInt64BigEndian(hash), BinaryPrimitives.ReadUInt64BigEndian(hash[8..]));

    public static Dictionary<string, Hash128> ReadList(Doc list)
    {
        Dictionary<string, Hash128> versions = [];
        foreach ((string name, Doc value) in list.Fields)
            versions[name] = Hash128.TryParse(value.AsText(), out Hash128 version) ? version
                : throw value.Fault("a hash has 32 hexadecimal digits");
        return versions;
    }

    public static string WriteList(IEnumerable<KeyValuePair<string, Hash128>> versions) =>
        "{\n" + string.Join(",\n", versions.Select(bundle => "  \"" + bundle.Key + "\": \"" + bundle.Value + "\"")) + "\n}\n";
}
