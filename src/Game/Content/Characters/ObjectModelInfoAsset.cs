namespace Game;

/// <summary>The measures of an object's model. Nothing in the game reads them yet.</summary>
public sealed class ObjectModelInfoAsset : DataAsset
{
    public Vector3 localBottomCenter_absolute;
    public Vector3 modelSize_absolute;
}
