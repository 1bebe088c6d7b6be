/*
 * Checks each LaneObject of type Collectable_SuperHero for two things: no collider at or below it
 * may be on the collectable layer, and its trigger must name an ActivatorBone.
 */
namespace Game;

/// <summary>A flight begins in a trigger, not in something that one collects, and at a mark.</summary>
public sealed class LaunchPadsRule : IContentCheck
{
    public string Code => "C046";

    public void Check(ContentCheck check)
    {
        foreach (LaneObject pad in check.All<LaneObject>())
        {
            if (pad.ObjectType != LaneObjectType.Collectable_SuperHero) continue;
            if (pad.Node.FindAll<Collider>().Any(static collider => collider.Node.Layer == LayerIds.layer_Collectable))
                check.Error(this, pad, nameof(pad.ObjectType),
                    "a launch pad has no collider on the layer Collectable: it would be collected before it starts");
            // A pad without a trigger and a trigger without a bone both end in null here and bring
            // the same error. Inactive triggers count too.
            if (pad.Node.GetBelow<LevelTrigger>(inactive: true).Live()?.ActivatorBone == null)
                check.Error(this, pad, nameof(pad.ObjectType),
                    "the trigger of a launch pad names its ActivatorBone, where the flight begins");
        }
    }
}
