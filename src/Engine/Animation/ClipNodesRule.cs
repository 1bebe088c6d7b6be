/*
 * Goes through the clips of each Animator and ClipPlayer in the checked content and reports an
 * error for what they name but cannot find below the component's node. It looks things up with
 * TrackTarget.Find and ValueAccess.Of as BoundValue does, since a binding that fails there is
 * silent during play.
 */
namespace Engine;

/// <summary>Finds clips that write to nodes or fields which the template around them lacks.</summary>
internal sealed class ClipNodesRule : IContentCheck
{
    public string Code => ContentCodes.Node;

    public void Check(ContentCheck check)
    {
        foreach (Animator animator in check.All<Animator>())
            foreach (Clip clip in animator.Controller.Live()?.Plan.Clips ?? [])
                Check(check, animator, nameof(Animator.Controller), clip);
        foreach (ClipPlayer player in check.All<ClipPlayer>())
        {
            if (player.Clip != null) Check(check, player, nameof(ClipPlayer.Clip), player.Clip);
            foreach (Clip clip in player.Clips) Check(check, player, nameof(ClipPlayer.Clips), clip);
        }
    }

    private void Check(ContentCheck check, Component at, string field, Clip clip)
    {
        // Several tracks and events may name one node; Distinct keeps that to a single error for
        // each missing node.
        foreach (string node in clip.Tracks.Select(track => track.Target.Node).Concat(clip.Events.Select(e => e.On)).Distinct())
            if (TrackTarget.Find(at.Node, node) == null)
                check.Error(this, at, field, "the clip " + clip.Name + " needs a node " + node + " below " + at.Node.Path);
        foreach (TrackTarget target in clip.Tracks.Select(track => track.Target).Where(target => target.Kind == TrackKind.Field))
        {
            Node? node = TrackTarget.Find(at.Node, target.Node);
            // The loop above has already reported this node, so its fields add no second error.
            if (node == null) continue;
            Component? component = node.Get(target.Component);
            if (component == null || ValueAccess.Of(component.GetType(), target.Field) is null)
                check.Error(this, at, field,
                    "the clip " + clip.Name + " writes " + target.Component + "." + target.Field + ", which " + node.Path + " lacks");
        }
    }
}
