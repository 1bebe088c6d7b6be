/*
 * Gathers the quoted file names from the content's data files, then yields a fault for each file
 * with one of the same five endings that neither they nor the compiled code mention. One mention
 * is enough, even in the file itself or in another unused one. Nothing is read before the caller
 * enumerates the result.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Files that can only be there for others, or for code that names them, and that none of these mentions.</summary>
internal static partial class UnusedFiles
{
    public static IEnumerable<ContentFault> Find(ContentStore store, CompiledCode code)
    {
        HashSet<string> named = new(StringComparer.OrdinalIgnoreCase);
        foreach ((string path, _) in store.Names.All)
            if (store.Look(path) is { IsData: true } file)
                foreach (Match match in Mentioned().Matches(Encoding.UTF8.GetString(file.Bytes))) named.Add(match.Groups[1].Value);
        foreach ((string path, _) in store.Names.All)
        {
            // For "resources/a/b.mat" this is "a/b.mat"; below, the full path counts as a mention
            // too, and in code also "a/b".
            string name = ContentNames.Reference(path);
            if (IsPart().IsMatch(path) && !named.Contains(name) && !named.Contains(path)
                && !code.Says(name) && !code.Says(path) && !code.Says(Path.ChangeExtension(name, null)))
                yield return new ContentFault(store.Source.Locate(path), 1, 1, ContentCodes.Unused, "neither a file nor the code names this one");
        }
    }

    [GeneratedRegex("""\.(json|mat|shader|clip|controller)$""", RegexOptions.IgnoreCase)]
    private static partial Regex IsPart();

    /// <summary>
    /// A name may end at "#" as well as at the quote: "a/b.json#Door" gives "a/b.json" in group 1.
    /// </summary>
    [GeneratedRegex("""
        "([^"#\n]+\.(?:json|mat|shader|clip|controller))["#]
        """, RegexOptions.IgnoreCase)]
    private static partial Regex Mentioned();
}
