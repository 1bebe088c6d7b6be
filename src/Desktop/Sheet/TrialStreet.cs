/*
 * Builds a test street for each site that the given paths have ground for. Cells finds the sites
 * in the paths and hands each RunCell the Build method of its own TrialStreet. The constructor
 * sorts the loaded templates into lists by folder, and Build places copies of them along z. An
 * empty list just leaves its kind out.
 */
using System.Text.RegularExpressions;
using Game;

namespace Desktop;

/// <summary>
/// A street of everything that the sheet's files hold for a site: lane parts, terrain, then obstacles, props and collectables.
/// </summary>
internal sealed partial class TrialStreet
{
    private const int Rows = 34;
    private const float LaneWidth = 2.5f, PieceLength = LayerIds.LanePieceLength;

    private readonly Site site;
    private readonly List<(string Kind, Node Template)> lanes, slices, obstacles, props, collectables;

    private TrialStreet(Site site, string[] paths)
    {
        this.site = site;
        lanes = Of(paths, "/LaneParts/" + site + "/");
        slices = Of(paths, "/Terrains/", "/" + site + "/");
        obstacles = Of(paths, "/Obstacles/");
        props = Of(paths, "/Props/");
        collectables = Of(paths, "/Collectables/");
    }

    /// <summary>One picture for each site that has a lane part or a slice among the files.</summary>
    public static IReadOnlyList<SheetCell> Cells(string[] paths) =>
    [
        .. paths.Select(static path => SiteOfGround().Match(path)).Where(static match => match.Success)
            .Select(static match => Enum.Parse<Site>(match.Groups[1].ValueSpan)).Distinct()
            .Select(site => new RunCell(site.ToString(), site, new TrialStreet(site, paths).Build)),
    ];

    [GeneratedRegex("/(?:LaneParts|Terrains/[^/]+)/([^/]+)/[^/]+[.]prefab$")]
    private static partial Regex SiteOfGround();

    /// <summary>
    /// A path must contain all the folders given. Kind is the name of the folder that holds the
    /// file, from which Build reads an obstacle's width.
    /// </summary>
    private static List<(string Kind, Node Template)> Of(string[] paths, params string[] folders) =>
    [
        .. paths.Where(path => path.EndsWith(".prefab", StringComparison.Ordinal) && folders.All(path.Contains))
            .Select(static path => (Path.GetFileName(Path.GetDirectoryName(path))!, ContentStore.Current.Load(path, typeof(Node)) as Node))
            .Where(static found => found.Item2 != null).Select(static found => (found.Item1, found.Item2!)),
    ];

    private void Build(Node road)
    {
        // Seeded with the site, so that the same files give the same street each time.
        Random random = new((int)site);
        for (int row = 0; row < Rows; row++)
        {
            for (int lane = 0; lane < 3 && lanes.Count > 0; lane++)
            {
                // 01 to 03 are the lanes as they mostly are, 04 to 06 the same worn.
                int part = lanes.Count >= 6 && random.Next(5) == 0 ? lane + 3 : lane;
                // The remainder repeats parts when there are fewer than three. Lanes 0, 1 and 2
                // stand at x -2.5, 0 and 2.5.
                SheetCell.Place(lanes[part % lanes.Count].Template, road, new Vector3((lane - 1) * LaneWidth, 0, row * PieceLength));
            }
            if (slices.Count > 0)
                SheetCell.Place(slices[row % Math.Min(slices.Count, 6)].Template, road, new Vector3(0, 0, row * PieceLength));
        }
        for (int i = 0; i < obstacles.Count && i < 12; i++)
        {
            (string kind, Node template) = obstacles[i];
            // A single obstacle changes lanes with i, starting on the right. Wider ones start from
            // the left lane and are centred over what they cover: W2 stands at x -1.25, W3 at 0.
            int width = kind.Contains("W3") ? 3 : kind.Contains("W2") ? 2 : 1, lane = width == 1 ? (i + 2) % 3 : 0;
            SheetCell.Place(template, road, new Vector3((lane - 1 + (width - 1) / 2f) * LaneWidth, 0, 26 + i * 8));
        }
        for (int i = 0; i < 16 && props.Count > 0; i++)
        {
            // Halving i gives both sides the same template before the next one follows, the right
            // one 4 farther along.
            Node prop = SheetCell.Place(props[i / 2 % props.Count].Template, road, new Vector3(i % 2 == 0 ? -5 : 5, 0, 15 + i * 4));
            prop.LocalRotation = MathX.FromEuler(new Vector3(0, i % 2 == 0 ? -90 : 90, 0));
        }
        // Uses the first collectable alone, in two lines of five: z 30 to 36 on the left lane,
        // then 37.5 to 43.5 on the right.
        for (int i = 0; i < 10 && collectables.Count > 0; i++)
            SheetCell.Place(collectables[0].Template, road, new Vector3(i < 5 ? -LaneWidth : LaneWidth, 0, 30 + i * 1.5f));
    }
}
