/*
 * Checks the node layout of two kinds of collectables, coins and energy icons, and reports the
 * item whose children or parents are not where they are expected. Other kinds pass untouched.
 */
namespace Game;

/// <summary>How the run finds what it changes on collectables: the coin's face, the icon that flies to the display.</summary>
public sealed class CollectablesRule : IContentCheck
{
    public string Code => "C045";

    public void Check(ContentCheck check)
    {
        foreach (Collectable item in check.All<Collectable>())
        {
            // ChildCount is tested first, so that Child(0) is asked for only where there is a
            // child. The renderer on that child must also be the one that GetBelow finds, inactive
            // nodes included.
            if (item.CollectableType == LaneObjectType.Collectable_Coin
                && (item.Node.ChildCount == 0 || item.Node.Child(0).Get<MeshRenderer>().Live() is not { } face
                    || item.Node.GetBelow<MeshRenderer>(inactive: true) != face || face.SharedMaterial.Live()?.MainTexture == null))
                check.Error(this, item, nameof(item.CollectableType),
                    "the first child of a coin is its first mesh, with a texture that shows it turning");
            // The item needs two nodes above it: with a parent but no grandparent it is still
            // reported.
            if (item.CollectableType == LaneObjectType.Collectable_EnergyIcon
                && (item.Node.Get<LaneObject>() != null || item.Node.Parent.Live()?.Parent == null))
                check.Error(this, item, nameof(item.CollectableType),
                    "what one touches of the energy icon is a grandchild of its root, without a LaneObject");
        }
    }
}
