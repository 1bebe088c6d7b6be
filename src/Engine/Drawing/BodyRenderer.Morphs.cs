namespace Engine;

public sealed partial class BodyRenderer
{
    private float[] weights = [];

    public BodyMorph[] Morphs = [];

    /// <summary>How much of a morph is added to its node's pose, in percent; any number goes.</summary>
    public void SetMorph(int index, float weight)
    {
        if ((uint)index >= (uint)Morphs.Length)
        {
            Log.Warn(Node.Path + " has no morph " + index.ToString(CultureInfo.InvariantCulture));
            return;
        }
        if (weights.Length < Morphs.Length) Array.Resize(ref weights, Morphs.Length);
        weights[index] = weight;
    }

    /// <summary>Where a node is drawn. Morphs move the body alone, not what hangs on its nodes.</summary>
    private Matrix4x4 PlaceOf(Node node)
    {
        if (!IsMorphed()) return node.ToWorld;
        Matrix4x4 own = Morphed(node);
        return node.Parent != null ? own * PlaceOf(node.Parent) : own;
    }

    private bool IsMorphed()
    {
        foreach (float weight in weights)
            if (weight != 0) return true;
        return false;
    }

    private Matrix4x4 Morphed(Node node)
    {
        Vector3 position = node.LocalPosition, scale = node.LocalScale, turn = default;
        for (int i = 0; i < weights.Length; i++)
        {
            if (weights[i] == 0 || !ReferenceEquals(Morphs[i].Node, node)) continue;
            float part = weights[i] / 100;
            position += Morphs[i].Position * part;
            scale += Morphs[i].Scale * part;
            turn += Morphs[i].Euler * part;
        }
        Matrix4x4 place = Matrix4x4.CreateScale(scale) * Matrix4x4.CreateFromQuaternion(node.LocalRotation * MathX.FromEuler(turn));
        place.Translation = position;
        return place;
    }
}
