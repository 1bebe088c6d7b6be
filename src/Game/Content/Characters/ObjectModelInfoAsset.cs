namespace Game;

public sealed class ObjectModelInfoAsset : DataAsset
{
    public Vector3 localBottomCenter_absolute;
    public Vector3 modelSize_absolute;
}
