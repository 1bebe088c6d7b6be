/*
 * Turns the data read from the sources into merged arrays on a worker thread. For each group,
 * Split deals the sources out to holders in their sorted order and adds up the sizes; Merge then
 * rents arrays of those sizes and fills them. Split has to come first, because its sums decide how
 * much is rented and which optional arrays exist. Subclasses can change where a new holder begins,
 * the default texture coordinates and what is done with a filled holder; those methods run on the
 * same thread.
 */
using System.Buffers;

namespace Game;

// What runs on the thread. It touches no engine object.
public partial class MeshCombiner
{
    private const int MostVertices = 20_000;
    private const float MostLength = 210;

    internal static void ThreadFunc_Combine(MeshCombineGroupList list)
    {
        MeshCombiner combiner = list.meshCombiner!;
        RestartableStopwatch watch = new();
        int vertices = 0;
        // A fault stops the remaining groups too, but holders that were already marked done stay
        // usable, and MeshApplyJob takes only those.
        try
        {
            foreach (CombineGroup group in list.listGroups)
            {
                vertices += group.TotalVerts;
                combiner.Split(group);
                foreach (MeshHolder holder in group.ListOutput) combiner.Merge(holder, group, list);
            }
        }
        catch (Exception e) { GameLog.LogException(typeof(MeshCombiner), e); }
        GameLog.Write(combiner, GameLogLevel.DLevel3,
            $"thread elapsed {watch.ElapsedMicroseconds / 1000} verts {vertices} id {list.Id}");
    }

    /// <summary>Texture coordinates of a source that has none; shaders read the usual ones as "no picture".</summary>
    protected virtual Vector2 GetDefaultUv_Threaded(MeshHolder holder, int index) => new(-1);

    /// <summary>Whether the next source, which the box of the holder already has, belongs into a new one.</summary>
    protected virtual bool BeginNewOutput_Threaded(MeshHolder holder, int vertices) =>
        holder.VertexCount + vertices >= MostVertices
        || holder.boundsCalculator.BoundsMaxZ - holder.boundsCalculator.BoundsMinZ >= MostLength;

    protected virtual void OutputDone_Threaded(MeshHolder holder, MeshCombineGroupList list) { }

    /// <summary>
    /// Sources without vertices are passed over, yet the group still gets its first holder. A
    /// source is never divided: one of 30,000 vertices goes whole into a holder.
    /// </summary>
    private void Split(CombineGroup group)
    {
        MeshHolder holder = Open(group);
        for (int i = 0; i < group.MeshDatas.Length; i++)
        {
            ref MeshData data = ref group.MeshDatas[i];
            if (data.VertexCount == 0) continue;
            holder.boundsCalculator.EncapsulateTransformed(data.L2w, data.bounds);
            // The box already counts this source, the vertex sum does not yet. With 15,000
            // vertices in the holder, a source of 5,000 reaches the limit of 20,000 and opens a
            // new one. An empty holder takes its source whatever the size, so no holder is left
            // empty in between.
            if (holder.VertexCount > 0 && BeginNewOutput_Threaded(holder, data.VertexCount)) holder = Open(group);
            holder.ListMeshIndexesToCombine.Add(i);
            holder.VertexCount += data.VertexCount;
            holder.TriangleIndiceCount += data.Tris.Length;
            holder.HasColors |= data.Colors.Length >= data.VertexCount;
            holder.HasTangents |= data.Tangents.Length >= data.VertexCount;
            // Channel 0 sets the value 2 and channel 1 the value 4, so sources with channels 0 and
            // 2 give 2 + 8 = 10. Merge tests with the same shift.
            for (int channel = 0; channel < data.Uvs.Length; channel++)
                if (data.Uvs[channel].Length >= data.VertexCount) holder.HasUv |= 2 << channel;
        }
    }

    private static MeshHolder Open(CombineGroup group)
    {
        MeshHolder holder = new() { W2l = group.ParentW2l };
        holder.boundsCalculator.Reset();
        group.ListOutput.Add(holder);
        return holder;
    }

    private void Merge(MeshHolder holder, CombineGroup group, MeshCombineGroupList list)
    {
        int count = holder.VertexCount;
        (holder.Verts, holder.Normals, holder.Tris) = (Rent<Vector3>(count), Rent<Vector3>(count), Rent<int>(holder.TriangleIndiceCount));
        if (holder.HasColors) holder.Colors = Rent<Color32>(count);
        if (holder.HasTangents) holder.Tangents = Rent<Vector4>(count);
        // The first channel is always there: without it a shader could not tell that there is no picture.
        for (int channel = 0; channel < holder.Uvs.Length; channel++)
            if (channel == 0 || (holder.HasUv & 2 << channel) != 0) holder.Uvs[channel] = Rent<Vector2>(count);
        // Here first is where the source's vertices begin in the merged arrays, and index is the
        // next free place in the triangles.
        int first = 0, index = 0;
        for (int i = 0; i < holder.ListMeshIndexesToCombine.Count; i++)
        {
            ref MeshData data = ref group.MeshDatas[holder.ListMeshIndexesToCombine[i]];
            // Vectors are multiplied from the left, so this goes from the mesh to the world and
            // then into the parent's space. The order must not be swapped.
            Matrix4x4 place = data.L2w * holder.W2l;
            for (int v = 0; v < data.VertexCount; v++) holder.Verts[first + v] = Vector3.Transform(data.Vertices[v], place);
            Turn(data, place, holder, first);
            Copy(data.Colors, holder.Colors, data.VertexCount, first, new Color32(255, 255, 255));
            // The index passed is the place within this holder, not within the group's sources.
            Vector2 noPicture = GetDefaultUv_Threaded(holder, i);
            for (int channel = 0; channel < holder.Uvs.Length; channel++)
                Copy(data.Uvs[channel], holder.Uvs[channel], data.VertexCount, first, noPicture);
            AddTriangles(data.Tris, place.GetDeterminant() < 0, holder.Tris, first, ref index);
            first += data.VertexCount;
        }
        // Half a triangle at the end of a source counts for nothing.
        holder.TriangleIndiceCount = index;
        OutputDone_Threaded(holder, list);
        // Set last, after the subclass has had its turn, so that a holder cut short by a fault is
        // not shown.
        holder.Done = true;
    }

    private static T[] Rent<T>(int count) => ArrayPool<T>.Shared.Rent(count);

    /// <summary>
    /// Fewer normals or tangents than vertices count as none; the source then gets one fixed
    /// direction for all its vertices, turned the way the source is.
    /// </summary>
    private static void Turn(in MeshData data, in Matrix4x4 place, MeshHolder holder, int first)
    {
        Span<Vector3> normals = holder.Normals.AsSpan(first, data.VertexCount);
        if (data.Normals.Length < data.VertexCount) normals.Fill(Vector3.TransformNormal(Vector3.UnitY, place));
        else for (int v = 0; v < normals.Length; v++) normals[v] = Unit(Vector3.TransformNormal(data.Normals[v], place));
        if (!holder.HasTangents) return;
        Span<Vector4> tangents = holder.Tangents.AsSpan(first, data.VertexCount);
        if (data.Tangents.Length < data.VertexCount) tangents.Fill(new Vector4(Vector3.TransformNormal(Vector3.UnitZ, place), 0));
        else for (int v = 0; v < tangents.Length; v++)
            tangents[v] = new Vector4(Unit(Vector3.TransformNormal(data.Tangents[v].AsVector3(), place)), 0);
    }

    /// <summary>A direction without length keeps none.</summary>
    private static Vector3 Unit(Vector3 direction) => direction == Vector3.Zero ? direction : Vector3.Normalize(direction);

    /// <summary>
    /// An empty target means that no source of the holder has this data. Otherwise a source without
    /// it must still fill its stretch, since a rented array may hold leftovers of an earlier use.
    /// </summary>
    private static void Copy<T>(T[] from, T[] to, int count, int first, T missing)
    {
        if (to.Length == 0) return;
        if (from.Length < count) to.AsSpan(first, count).Fill(missing);
        else from.AsSpan(0, count).CopyTo(to.AsSpan(first));
    }

    /// <summary>A mirrored source is turned inside out, so that its outside stays outside.</summary>
    private static void AddTriangles(int[] from, bool mirrored, int[] to, int first, ref int index)
    {
        // With first at 100, the indices 0, 1, 2, 3 become 100, 101, 102, or 102, 101, 100 when
        // mirrored; the fourth is dropped and index grows by 3.
        for (int i = 0; i + 2 < from.Length; i += 3, index += 3)
        {
            to[index + (mirrored ? 2 : 0)] = from[i] + first;
            to[index + 1] = from[i + 1] + first;
            to[index + (mirrored ? 0 : 2)] = from[i + 2] + first;
        }
    }
}
