/*
 * Checks the shape, placing, layer and obstacle flag of each LevelTrigger. The tests do not depend
 * on each other, so one trigger can be reported several times, each time through the local Error
 * at its GlobalType field.
 */
namespace Game;

/// <summary>Triggers are plain boxes, and whoever flies meets those that change the road.</summary>
public sealed class TriggersRule : IContentCheck
{
    /// <summary>
    /// The lowest height that the top of a road-changing box may have.
    /// </summary>
    private const float HighestFlight = 12;

    public string Code => "C041";

    public void Check(ContentCheck check)
    {
        foreach (LevelTrigger trigger in check.All<LevelTrigger>())
        {
            Node node = trigger.Node;
            // Stunt triggers have a layer of their own; the other kinds share one.
            int layer = trigger.GlobalType == GlobalType.StuntTrigger ? LayerIds.layer_StuntTrigger : LayerIds.layer_Trigger;
            // The top is the centre plus half the size: centre 6 and size 12 reach 12 and pass,
            // centre 5 reaches only 11. The height is tested only for kinds in ChangesRoad.
            if (node.Get<BoxCollider>().Live() is not { } box) Error("a trigger needs a box");
            else if (ChangesRoad(trigger.GlobalType) && box.Center.Y + box.Size.Y / 2 < HighestFlight)
                Error("whoever flies passes above this: make the box 12 high");
            if (node.LocalRotation != Quaternion.Identity || node.LocalScale != Vector3.One)
                Error("a trigger is neither turned nor scaled");
            if (node.Layer != layer)
                Error("this trigger lies on the layer " + (layer == LayerIds.layer_Trigger ? "Trigger" : "StuntTrigger"));
            // Holes and stunt triggers are exempt, with or without the flag.
            if (!trigger.sliceBuilderIgnore && trigger.GlobalType is not (GlobalType.Hole or GlobalType.StuntTrigger))
                Error("without sliceBuilderIgnore the search for free lanes takes this for an obstacle");

            void Error(string text) => check.Error(this, trigger, nameof(trigger.GlobalType), text);
        }
    }

    /// <summary>
    /// A new kind that changes the road must be added here, or its box may be too low without a
    /// report.
    /// </summary>
    private static bool ChangesRoad(GlobalType kind) => kind is GlobalType.Junction_Left or GlobalType.Junction_Right
        or GlobalType.Lane_Down or GlobalType.Lane_Up or GlobalType.Trigger_SiteChangeTeleport or GlobalType.StartingBlockTrigger;
}
