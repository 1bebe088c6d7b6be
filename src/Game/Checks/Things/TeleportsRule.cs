/*
 * Starts from the triggers of type Trigger_SiteChangeTeleport, climbs to the LaneObject above each
 * and checks that gate's children and picture. Triggers without such a gate are passed over.
 */
namespace Game;

/// <summary>A gate has a picture of where it leads to, which the run puts there.</summary>
public sealed class TeleportsRule : IContentCheck
{
    public string Code => "C044";

    public void Check(ContentCheck check)
    {
        foreach (LevelTrigger trigger in check.All<LevelTrigger>())
        {
            if (trigger.GlobalType != GlobalType.Trigger_SiteChangeTeleport || trigger.Node.GetAbove<LaneObject>().Live() is not { } gate)
                continue;
            if (gate.Node.ChildCount < 2) check.Error(this, gate, nameof(gate.LaneObjectGraphics), "a gate has more than one child");
            // Each step needs the one before it, and the first that fails gives the error.
            // Comparing with true makes a missing material fail like one without the texture.
            if (gate.LaneObjectGraphics.Live() is not { ChildCount: > 0 } graphics
                || graphics.Child(0).Get<Renderer>().Live() is not { } picture
                || picture.SharedMaterial.Live()?.Has(Shader.Id("_PortalThemeTex")) != true)
                check.Error(this, gate, nameof(gate.LaneObjectGraphics), "the first child of its graphics shows _PortalThemeTex");
        }
    }
}
