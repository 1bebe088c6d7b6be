namespace Engine;

/// <summary>From pixels of the picture to places on the plane of a node of the interface.</summary>
internal static class UiPlane
{
    /// <summary>The camera that shows the node; none when the node's world is the picture itself.</summary>
    public static Camera? CameraOf(Node node) => node.GetAbove<Canvas>().Live()?.Eye;

    /// <summary>The place in the node's own space; false when the node is not seen there.</summary>
    public static bool Find(Node node, Vector2 pixel, out Vector2 local) => Find(node, CameraOf(node), pixel, out local);

    public static bool Find(Node node, Camera? eye, Vector2 pixel, out Vector2 local)
    {
        local = default;
        Ray ray = eye != null ? eye.ScreenRay(pixel) : new Ray(new Vector3(pixel, 0), Vector3.UnitZ);
        Matrix4x4 toLocal = node.ToLocal;
        Vector3 from = Vector3.Transform(ray.Origin, toLocal), along = Vector3.TransformNormal(ray.Direction, toLocal);
        float distance = -from.Z / along.Z;
        // What lies behind a camera is not seen; a picture has nothing behind it.
        if (along.Z == 0 || distance < 0 && eye != null) return false;
        Vector3 at = from + along * distance;
        local = new Vector2(at.X, at.Y);
        return true;
    }
}
