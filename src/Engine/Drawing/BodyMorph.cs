namespace Engine;

/// <summary>What a full morph adds to a node's local pose.</summary>
public sealed class BodyMorph
{
    public Node? Node;
    public Vector3 Position;
    public Vector3 Euler;
    public Vector3 Scale;
}
