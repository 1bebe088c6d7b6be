using System.Buffers;

namespace Game;

/// <summary>A merged mesh. A thread fills its arrays; the mesh itself is made when they are complete.</summary>
public sealed class MeshHolder
{
    /// <summary>The merged mesh. Whoever asked for it removes it.</summary>
    public Mesh? GeneratedMesh { get; set; }
    /// <summary>The object that shows the merged mesh.</summary>
    internal Node? ParentTransform { get; set; }

    /// <summary>From the world into the space of the group's parent.</summary>
    internal Matrix4x4 W2l { get; init; }
    internal List<int> ListMeshIndexesToCombine { get; } = new(10);
    /// <summary>The box around the sources, in the world.</summary>
    internal BoundsCalculator boundsCalculator;
    internal int VertexCount { get; set; }
    internal int TriangleIndiceCount { get; set; }
    internal bool HasColors { get; set; }
    internal bool HasTangents { get; set; }
    /// <summary>Bit k stands for the k-th channel, from 1 on.</summary>
    internal int HasUv { get; set; }

    internal Vector3[] Verts { get; set; } = [];
    internal Vector3[] Normals { get; set; } = [];
    internal Vector4[] Tangents { get; set; } = [];
    internal Color32[] Colors { get; set; } = [];
    /// <summary>The five channels of texture coordinates; empty where no source has one.</summary>
    internal Vector2[][] Uvs { get; } = [[], [], [], [], []];
    internal int[] Tris { get; set; } = [];
    internal bool Done { get; set; }

    /// <summary>Gives the arrays to the next merge: the device has its copy.</summary>
    internal void GiveBack()
    {
        Return(Verts);
        Return(Normals);
        Return(Tangents);
        Return(Colors);
        Return(Tris);
        foreach (Vector2[] uv in Uvs) Return(uv);
        (Verts, Normals, Tangents, Colors, Tris) = ([], [], [], [], []);
        Array.Fill(Uvs, []);

        static void Return<T>(T[] array)
        {
            if (array.Length > 0) ArrayPool<T>.Shared.Return(array);
        }
    }
}
