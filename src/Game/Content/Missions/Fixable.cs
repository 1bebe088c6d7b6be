namespace Game;

public struct Fixable()
{
    public Node? FixableAsset;
    public int minFixesDoneCount;
    public int maxFixedDoneCount;
    /// <summary>The copy that stands in the meta area.</summary>
    [NotStored] public Node? AddedTransform;

    // Nothing in the game reads these yet.
    public string AssetName = "";
}
