namespace Game;

public struct Fixable()
{
    public string AssetName = "";
    public Node? FixableAsset;
    public int minFixesDoneCount;
    public int maxFixedDoneCount;
    /// <summary>The copy that stands in the meta area.</summary>
    [NotStored] public Node? AddedTransform;
}
