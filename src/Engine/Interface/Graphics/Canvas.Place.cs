namespace Engine;

public sealed partial class Canvas
{
    private bool placed, placing;
    private (Camera? Camera, float Angle, float Size, float Aspect) lens;

    /// <summary>Puts the node where the canvas lies in the picture; false when it stands in another canvas or in the world.</summary>
    internal bool FollowsPicture(Vector2 pivot)
    {
        if (!FillsPicture)
        {
            if (!placed) return false;
            placed = false;
            Pose(Quaternion.Identity, Vector3.One);
            return false;
        }
        if (placing || Node.IsTemplate) return true;    // a camera below its own canvas asks in a circle
        placing = placed = true;
        if (OwnCamera.Live() is Camera camera) PlaceBefore(camera, pivot);
        else Place(new Vector3(pivot * new Vector2(Screen.Width, Screen.Height), 0), Quaternion.Identity, Scale);
        placing = false;
        return true;
    }

    /// <summary>A camera that is gone or sees more than before changes the canvas in front of it; a move is told by its node.</summary>
    internal void FollowLens()
    {
        (Camera?, float, float, float) now = OwnCamera.Live() is Camera camera
            ? (camera, camera.FieldOfView, camera.Orthographic ? camera.OrthographicSize : 0, camera.Aspect) : default;
        if (lens == now) return;
        lens = now;
        Reframed();
    }

    private void PlaceBefore(Camera camera, Vector2 pivot)
    {
        Vector2 units = Units;
        float half = camera.Orthographic ? camera.OrthographicSize : Distance * MathF.Tan(float.DegreesToRadians(camera.FieldOfView) / 2);
        float scale = 2 * half / units.Y;
        Vector3 place = new((pivot - new Vector2(0.5f)) * units * scale, Distance);
        Quaternion rotation = camera.Node.Rotation;
        Place(camera.Node.Position + Vector3.Transform(place, rotation), rotation, scale);
    }

    private void Place(Vector3 position, Quaternion rotation, float scale)
    {
        if (Node.Parent.Live() is Node parent)
        {
            position = parent.PointToLocal(position);
            rotation = Quaternion.Inverse(parent.Rotation) * rotation;
            Vector3 above = parent.WorldScale;
            Pose(rotation, above.X * above.Y * above.Z == 0 ? Vector3.Zero : new Vector3(scale) / above);
        }
        else Pose(rotation, new Vector3(scale));
        Node.Place(position);
    }

    private void Pose(Quaternion rotation, Vector3 scale)
    {
        if (Node.LocalRotation != rotation) Node.LocalRotation = rotation;
        if (Node.LocalScale != scale) Node.LocalScale = scale;
    }

    /// <summary>The camera has moved.</summary>
    internal override void NodeMoved()
    {
        if (OwnCamera != null) Node.MarkMoved();
    }
}
