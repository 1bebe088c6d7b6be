namespace Engine;

/// <summary>Something drawn over the finished picture of all cameras, in pixels from the lower left.</summary>
internal interface IPictureLayer
{
    void Collect(DrawList list);
}
