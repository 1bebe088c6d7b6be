namespace Engine;

public static class UiRaycast
{
    /// <summary>Adds every graphic that takes touches at that pixel, front-most first.</summary>
    public static void All(Vector2 pixel, List<UiHit> into) => throw new NotImplementedException();
}
