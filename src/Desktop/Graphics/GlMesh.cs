/*
 * Keeps a mesh's vertices and indices in two device buffers, and their layout in a vertex array.
 * The caller runs Update before drawing; it compares versions and uploads only when they differ. A
 * Mesh is stored channel after channel, so that moved positions and normals can be replaced alone,
 * while a StreamMesh is stored vertex by vertex and replaced whole. Bind and Stretch then give the
 * draw call its buffers and its range of indices.
 */
using System.Buffers;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Desktop;

/// <summary>The device's copy of a mesh.</summary>
internal sealed unsafe class GlMesh(GL gl) : GlCopy
{
    private readonly uint vertexArray = gl.GenVertexArray(), vertices = gl.GenBuffer(), indices = gl.GenBuffer();
    private (int First, int Count)[] parts = [];
    /// <summary>
    /// Below zero until the first upload; the stream Update sets up the layout on that sign.
    /// </summary>
    private int version = -1;
    private int moves;
    private int indexCount;

    /// <summary>
    /// Update for a StreamMesh leaves this alone, so such meshes keep the long indices.
    /// </summary>
    public DrawElementsType IndexType { get; private set; } = DrawElementsType.UnsignedInt;

    public void Bind() => gl.BindVertexArray(vertexArray);

    /// <summary>Where the indices of a drawing begin, and how many there are.</summary>
    public (int First, int Count) Stretch(in DrawItem item)
    {
        // In a stream mesh a Count of 0 stands for all indices. A submesh that does not exist
        // gives (0, 0) below, and Draw then skips the item.
        if (item.Mesh is StreamMesh) return (item.First, item.Count > 0 ? item.Count : indexCount);
        return item.SubMesh < parts.Length ? parts[item.SubMesh] : default;
    }

    /// <summary>True when the copy was renewed, which binds it.</summary>
    public bool Update(Mesh mesh)
    {
        if (version == mesh.Version)
        {
            // Returns false although data was sent: Move touches no vertex array, so the caller's
            // binding still holds.
            if (moves != mesh.Moves) Move(mesh);
            return false;
        }
        (version, moves) = (mesh.Version, mesh.Moves);
        // The vertex array records the channel pointers and the index buffer, so it must be bound
        // before either is set.
        Bind();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertices);
        int count = mesh.VertexCount;
        nint size = RoomFor(mesh.Positions, count) + RoomFor(mesh.Normals, count) + RoomFor(mesh.Tangents, count) + RoomFor(mesh.Colors, count);
        for (int i = 0; i < 5; i++) size += RoomFor(mesh.Uv(i), count);
        // Only reserves the room; the channels are filled in one by one. Size and offsets both
        // come from RoomFor, so the last channel ends within the buffer.
        gl.BufferData(BufferTargetARB.ArrayBuffer, (nuint)size, null, BufferUsageARB.StaticDraw);
        nint at = 0;
        Channel(VertexSlot.Position, mesh.Positions, count, 3, ref at);
        Channel(VertexSlot.Normal, mesh.Normals, count, 3, ref at);
        Channel(VertexSlot.Tangent, mesh.Tangents, count, 4, ref at);
        Channel(VertexSlot.Color, mesh.Colors, count, 0, ref at);
        for (int i = 0; i < 5; i++) Channel(VertexSlot.Uv + (uint)i, mesh.Uv(i), count, 2, ref at);
        UpdateIndices(mesh);
        return true;
    }

    /// <summary>Positions and normals stand before everything else.</summary>
    private void Move(Mesh mesh)
    {
        moves = mesh.Moves;
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertices);
        gl.BufferSubData<Vector3>(BufferTargetARB.ArrayBuffer, 0, mesh.Positions);
        // Has to give the offset at which Channel put the normals: 100 positions take 1200 bytes
        // but have room for 2048, while 200 take 2400.
        gl.BufferSubData<Vector3>(BufferTargetARB.ArrayBuffer, RoomFor(mesh.Positions, mesh.Positions.Length), mesh.Normals);
    }

    public bool Update(StreamMesh mesh)
    {
        if (version == mesh.Version && indexCount == mesh.IndexCount) return false;
        bool first = version < 0;
        version = mesh.Version;
        indexCount = mesh.IndexCount;
        Bind();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertices);
        gl.BufferData<StreamVertex>(BufferTargetARB.ArrayBuffer, mesh.Vertices, BufferUsageARB.StreamDraw);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        gl.BufferData(BufferTargetARB.ElementArrayBuffer, mesh.Indices, BufferUsageARB.StreamDraw);
        // The pointers name the buffer and an offset in it, so they outlast new contents and are
        // set just once.
        if (!first) return true;
        uint stride = (uint)sizeof(StreamVertex);
        Point(VertexSlot.Position, 3, stride, 0);
        Point(VertexSlot.Color, 0, stride, Marshal.OffsetOf<StreamVertex>(nameof(StreamVertex.Color)));
        Point(VertexSlot.Uv, 2, stride, Marshal.OffsetOf<StreamVertex>(nameof(StreamVertex.Uv)));
        Point(VertexSlot.Extra, 2, stride, Marshal.OffsetOf<StreamVertex>(nameof(StreamVertex.Extra)));
        return true;
    }

    protected override void Free()
    {
        gl.DeleteVertexArray(vertexArray);
        gl.DeleteBuffer(vertices);
        gl.DeleteBuffer(indices);
    }

    /// <summary>
    /// Joins the submeshes' indices in one buffer and notes where each begins: lengths 6 and 3 give
    /// (0, 6) and (6, 3). The mesh's vertex array must be bound, since it records the index buffer.
    /// </summary>
    private void UpdateIndices(Mesh mesh)
    {
        int total = 0;
        parts = new (int, int)[mesh.SubMeshCount];
        for (int i = 0; i < parts.Length; i++)
        {
            parts[i] = (total, mesh.UsedIndices(i).Length);
            total += parts[i].Count;
        }
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        // Up to 65535 vertices the highest index is 65534 and fits in two bytes; from 65536 on
        // four are used.
        IndexType = mesh.VertexCount > ushort.MaxValue ? DrawElementsType.UnsignedInt : DrawElementsType.UnsignedShort;
        int size = IndexType == DrawElementsType.UnsignedInt ? sizeof(int) : sizeof(ushort);
        // The rented array may be longer than asked and hold old bytes, so only the first total *
        // size are sent. OpenGL copies them during the call, and the array can go back at once.
        byte[] room = ArrayPool<byte>.Shared.Rent(total * size);
        for (int i = 0; i < parts.Length; i++)
        {
            Span<byte> part = room.AsSpan(parts[i].First * size, parts[i].Count * size);
            if (size == sizeof(int)) mesh.UsedIndices(i).CopyTo(MemoryMarshal.Cast<byte, int>(part));
            else Shorten(mesh.UsedIndices(i), MemoryMarshal.Cast<byte, ushort>(part));
        }
        gl.BufferData<byte>(BufferTargetARB.ElementArrayBuffer, room.AsSpan(0, total * size), BufferUsageARB.StaticDraw);
        ArrayPool<byte>.Shared.Return(room);
    }

    /// <summary>
    /// The cast drops high bits without notice; it relies on indices that are below the vertex
    /// count.
    /// </summary>
    private static void Shorten(ReadOnlySpan<int> from, Span<ushort> to)
    {
        for (int i = 0; i < to.Length; i++) to[i] = (ushort)from[i];
    }

    /// <summary>
    /// Drivers take channels that begin less than 2048 bytes apart for parts of one corner, and make the shader's program anew for
    /// each such distance: small meshes would stop the picture for a moment one after the other.
    /// </summary>
    private static nint RoomFor<T>(T[] values, int count) where T : unmanaged =>
        values.Length == 0 ? 0 : Math.Max(2048, Math.Min(values.Length, count) * sizeof(T));

    private void Channel<T>(VertexSlot slot, T[] values, int count, int parts, ref nint at) where T : unmanaged
    {
        if (values.Length == 0)
        {
            // The shader then reads the slot's constant value, such as the upward normal or white
            // that GlGraphics sets at its start. The offset does not move, as RoomFor gives 0 here
            // too.
            gl.DisableVertexAttribArray((uint)slot);
            return;
        }
        gl.BufferSubData<T>(BufferTargetARB.ArrayBuffer, at, values.AsSpan(0, Math.Min(values.Length, count)));
        Point(slot, parts, (uint)sizeof(T), at);
        at += RoomFor(values, count);
    }

    /// <summary>Tells the device where a channel lies; 0 parts stand for a colour in four bytes.</summary>
    private void Point(VertexSlot slot, int parts, uint stride, nint at)
    {
        gl.EnableVertexAttribArray((uint)slot);
        // The true scales bytes to the range 0 to 1, so 255 arrives in the shader as 1.0. Either
        // call also records the array buffer that is bound now.
        if (parts == 0) gl.VertexAttribPointer((uint)slot, 4, VertexAttribPointerType.UnsignedByte, true, stride, (void*)at);
        else gl.VertexAttribPointer((uint)slot, parts, VertexAttribPointerType.Float, false, stride, (void*)at);
    }
}
