namespace Game;

/// <summary>What one runs into hangs on a node of its own, in the middle of what it covers: landings compare the two.</summary>
public sealed class ColliderHoldersRule : IContentCheck
{
    public string Code => "C039";

    public void Check(ContentCheck check)
    {
        foreach (LaneObject placed in check.All<LaneObject>())
        {
            if (placed.MyColliderHolder == null || placed.MyCollider == null) continue;
            if (placed.MyColliderHolder == placed.Node)
                Error("the colliders hang on a node below the root, which can be switched off alone");
            else if (placed.MyCollider is BoxCollider && placed.MyColliderHolder.Layer != LayerIds.layer_Obstacle)
                Error("the colliders of obstacles lie on the layer Obstacle");
            else if (MathF.Abs(placed.MyColliderHolder.LocalPosition.X) > 0.001f) Error("the colliders stand in the middle, at x 0");

            void Error(string text) => check.Error(this, placed, nameof(placed.MyColliderHolder), text);
        }
    }
}
