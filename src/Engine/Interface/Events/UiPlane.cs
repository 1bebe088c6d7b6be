namespace Engine;

/// <summary>From pixels of the picture to places on the plane of a node of the interface.</summary>
internal static class UiPlane
{
    /// <summary>The camera that shows the node's canvas; none when the node's world is the picture itself.</summary>
    public static Camera? CameraOf(Node node)
    {
        Canvas? canvas = null;
        for (Canvas? above = node.GetAbove<Canvas>(); above != null; above = above.Node.Parent.Live()?.GetAbove<Canvas>()) canvas = above;
        return canvas == null || canvas.Mode == CanvasMode.Overlay ? null : canvas.Camera.Live();
    }

    /// <summary>The place in the node's own space; false when the node is not seen from there.</summary>
    public static bool Find(Node node, Vector2 pixel, out Vector2 local) => Find(node, CameraOf(node), pixel, out local);

    public static bool Find(Node node, Camera? camera, Vector2 pixel, out Vector2 local)
    {
        local = default;
        if (camera == null)
        {
            Vector3 flat = node.PointToLocal(new Vector3(pixel, node.Position.Z));
            local = new Vector2(flat.X, flat.Y);
            return true;
        }
        Ray ray = camera.ScreenRay(pixel);
        Vector3 from = node.PointToLocal(ray.Origin), towards = node.PointToLocal(ray.Origin + ray.Direction) - from;
        if (towards.Z == 0 || from.Z / towards.Z > 0) return false;
        Vector3 at = from - towards * (from.Z / towards.Z);
        local = new Vector2(at.X, at.Y);
        return true;
    }
}
