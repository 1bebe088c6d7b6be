/*
 * Checks each LaneObject that has a RampCollider, in steps that build on each other: the node must
 * carry a box, the box must lean properly, and only then is it measured. The measured ramp gives
 * the height it must end at and the place before which no wall may begin.
 */
namespace Game;

/// <summary>A ramp ends exactly where the next layer begins, and nothing stands in the way of those who climb it.</summary>
public sealed class RampsRule : IContentCheck
{
    public string Code => "C040";

    public void Check(ContentCheck check)
    {
        // Without a config among the content, the height of a freshly made one is used.
        float layer = check.All<GeneralConfigsAsset>().FirstOrDefault(new GeneralConfigsAsset()).LayerHeight;
        foreach (LaneObject placed in check.All<LaneObject>())
        {
            if (placed.RampCollider.Live() is not { } node) continue;
            if (node.Get<BoxCollider>().Live() is not { } board) Error("a ramp is a box that leans");
            else if (node.LocalEuler is not { X: > 0 and < 90, Y: 0 } || node.LocalScale.Z != 1)
                Error("a ramp leans forward by 90 degrees less its slope, is not turned aside and not scaled along its length");
            else
            {
                RoadBox ramp = ObstacleBoxes.Ramp(placed.Node, board);
                // One or two layers up, with 0.02 to spare either way, is accepted.
                if (MathF.Abs(ramp.Max.Y - layer) > 0.02f && MathF.Abs(ramp.Max.Y - 2 * layer) > 0.02f)
                    Error(string.Create(CultureInfo.InvariantCulture,
                        $"a ramp ends one layer or two above the ground, this one at {ramp.Max.Y:0.##}"));
                // A wall's near side is its centre less half its depth. For a ramp that ends at z
                // 6, a wall that begins at 5.4 is reported and one at 5.6 is not. Boxes directly
                // below the ramp's node are exempt.
                if (placed.Node.FindAll<BoxCollider>().Exists(wall => wall.Node.Layer == LayerIds.layer_Obstacle && wall.Node.Parent != node
                    && wall.Node.PointToWorld(wall.Center).Z - wall.Size.Z / 2 < ramp.Max.Z - 0.5f))
                    Error("walls beside a ramp hang below its node, or those who climb run into them");
            }

            void Error(string text) => check.Error(this, placed, nameof(placed.RampCollider), text);
        }
    }
}
