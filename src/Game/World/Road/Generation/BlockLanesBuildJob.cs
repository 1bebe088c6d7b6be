/*
 * Lays the lane parts and terrain slices of a block, either merged into the block's meshes or as
 * objects of their own. Prepare settles how many rows must be objects, clears what an earlier
 * build left and requests the templates. Place then takes one index a call: lane parts first,
 * terrain after. A piece that cannot be merged falls back to an object.
 */
namespace Game;

/// <summary>Builds the floor of a block, row by row, and then the land beside it.</summary>
public sealed class BlockLanesBuildJob(BlockPromise promise, bool forceInstantiate) : BlockContentJob(promise, forceInstantiate)
{
    private const int Lanes = 3;

    private readonly TemplatePreloader parts = new(Lanes * promise.Template.BlockLength);
    private readonly TemplatePreloader slices = new(promise.Template.BlockLength);
    /// <summary>
    /// Stays empty in a block that is not mirrored, so GetPart then replaces nothing.
    /// </summary>
    private sbyte[] mirrored = [];
    /// <summary>So many rows become objects, which are there before any mesh is merged.</summary>
    private int objectRows;

    /// <summary>
    /// A block of 10 rows takes 40 calls: 0 to 29 are lane parts, 30 to 39 are terrain.
    /// </summary>
    protected override int Count => (Lanes + 1) * Template.BlockLength;

    protected override void Prepare()
    {
        // Takes the requested number of rows and sets the request to 0 in one step, so the next
        // block does not use it again. Without merging, all rows are objects.
        if (Merges) (objectRows, LevelController.instance!.forceInstantiateLanePieces) =
            (LevelController.instance.forceInstantiateLanePieces, 0);
        else objectRows = Template.BlockLength;
        // Must be set before the parts are requested below, because GetPart reads it.
        if (Block.LaneObjectPosMult < 0) mirrored = ResLoad.instance!.SiteTemplates[(int)Template.Site]!.LanePartMirrorOverrideIndexes;
        // The block may be built for the second time.
        Tools.destroyChildren(Block.LaneHolder);
        Tools.destroyChildren(Block.TerrainHolder);
        Block.stuntAreas = null;
        for (int i = 0; i < Lanes * Template.BlockLength; i++)
            if (GetPart(i) is { AssetIndex: >= 0 } part) parts.RequestLanePart(i, part.AssetIndex, Template.Site);
        // The cast makes a stored 255 read as -1, which means no terrain in that row.
        for (int row = 0; row < Template.BlockLength; row++)
            if ((sbyte)Template.TerrainAssetIndexes[row] is >= 0 and var slice) slices.RequestTerrain(row, slice, Template.Site);
    }

    protected override JobStatus Place(int index, JobQueue queue) =>
        index < Lanes * Template.BlockLength ? PlaceLanePart(index) : PlaceTerrain(index - Lanes * Template.BlockLength);

    /// <summary>The part as designed, or the site's own for that lane; in a mirrored block the one that stands for it there.</summary>
    private LanePart GetPart(int index)
    {
        (int row, int lane) = (index / Lanes, index % Lanes);
        // Without designed pieces the lane number is the asset index: 0, 1 or 2.
        LanePart part = Template.LanePieces.Length > 0 ? Template.LanePieces[row].LaneParts[lane] : new LanePart { AssetIndex = lane };
        part.AssetIndex = (sbyte)part.AssetIndex;
        // The unsigned comparison turns away negative indexes as well as those past the table: -1
        // becomes 4294967295.
        if ((uint)part.AssetIndex < (uint)mirrored.Length) part.AssetIndex = mirrored[part.AssetIndex];
        return part;
    }

    private JobStatus PlaceLanePart(int index)
    {
        if (!parts.IsReady(index)) return JobStatus.AsyncLoad;
        LanePart part = GetPart(index);
        Node? template = parts.CompleteLanePart(index, part.AssetIndex, Template.Site);
        if (template == null) return JobStatus.Done;
        (int row, int lane) = (index / Lanes, index % Lanes);
        // Index 7 is row 2, lane 1, so it lies two piece lengths into the block.
        Vector3 place = Block.ModifyLaneobjectPosition(new Vector3(LevelController.GetLaneXPos(Block.GetLaneWithLaneIndex(Lanes, lane), 1),
            part.LayerMultiplier * LevelController.LayerHeight, row * LayerIds.LanePieceLength));
        if (row >= objectRows && AddMeshes(template, place)) return JobStatus.Done;
        LaneAsset? area = PutObject(template, Block.LaneHolder, place).Get<LaneAsset>();
        // Merged parts have returned above; only parts with a node are listed as stunt areas.
        if (area != null && area.LaneType == LaneType.Stunt) (Block.stuntAreas ??= new(1)).Add(area);
        return JobStatus.Done;
    }

    private JobStatus PlaceTerrain(int row)
    {
        if (!slices.IsReady(row)) return JobStatus.AsyncLoad;
        Node? template = slices.CompleteTerrain(row, (sbyte)Template.TerrainAssetIndexes[row], Template.Site);
        if (template == null) return JobStatus.Done;
        Vector3 place = new(0, 0, row * LayerIds.LanePieceLength);
        // The shadow is added here only for a merged slice.
        if (row < objectRows || !AddMeshes(template, place)) PutObject(template, Block.TerrainHolder, place);
        else Block.AddShadow(template.Get<LaneAsset>().Live()?.Shadow, template, place, Quaternion.Identity, template.LocalScale);
        return JobStatus.Done;
    }

    private bool AddMeshes(Node template, Vector3 place)
    {
        LaneAsset? asset = template.Get<LaneAsset>();
        // Without a LaneAsset, or with one that lists no renderers and allows merging, the
        // template itself is taken as the mesh.
        if (asset == null || (!asset.CannotOptimizeInstantiate && asset.Renderers.Length == 0))
            return Block.AddMesh(template, place, template.LocalRotation, template.LocalScale);
        if (asset.CannotOptimizeInstantiate) return false;
        bool added = false;
        // Each mesh keeps its offset from the template: template at Z 5, mesh at 7 and place at 30
        // give 32. The |= goes on after a success, so no mesh is skipped.
        foreach (Node mesh in asset.Renderers)
            added |= Block.AddMesh(mesh, place + mesh.Position - template.Position, mesh.Rotation, mesh.WorldScale);
        return added;
    }

    private static Node PutObject(Node template, Node holder, Vector3 place)
    {
        Node part = template.Copy(holder);
        part.LocalPosition = place;
        part.LocalRotation = Quaternion.Identity;
        return part;
    }
}
