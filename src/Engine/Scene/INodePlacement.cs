namespace Engine;

/// <summary>Something that decides where its node stands, asked whenever the node's pose is read.</summary>
internal interface INodePlacement
{
    /// <summary>Brings the node's local position up to date through <see cref="Node.Place"/>.</summary>
    void Resolve();

    /// <summary>Somebody wrote the node's local position by hand.</summary>
    void PositionWritten(Vector3 local);

    /// <summary>This node, or one below it that no other placement stands above, was hung, ordered or switched anew.</summary>
    void BranchChanged(Node node);

    /// <summary>A copy placed at its template's own position keeps its authored place.</summary>
    bool KeepsAuthoredPlace { get; }
}
