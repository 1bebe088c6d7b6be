namespace Engine;

/// <summary>Something that no renderer draws: it has its turn in each camera's picture, or once above all of them, in pixels.</summary>
internal interface IPictureLayer
{
    void Collect(DrawList list);
}
