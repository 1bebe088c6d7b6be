namespace Engine;

public static class UiRaycast
{
    /// <summary>Adds every graphic that takes touches at that pixel, front-most first. Only canvases with a raycaster count.</summary>
    public static void All(Vector2 pixel, List<UiHit> into)
    {
        List<Graphic> graphics = ListPool<Graphic>.Rent();
        InterfaceTurns.Current.AddFrontToBack(graphics);
        foreach (Graphic graphic in graphics)
            if (graphic.TakesTouches && graphic.Canvas.Live() is Canvas canvas && canvas.Node.Get<Raycaster>().Live() is { IsRunning: true }
                && graphic.Covers(pixel, out _))
                into.Add(new UiHit(graphic, canvas, pixel));
        ListPool<Graphic>.Return(graphics);
    }
}
