namespace Varnel.Base;

public static partial class Tools
{
    /// <summary>What the last raycast has found. Whoever has read it empties it.</summary>
    public static List<UiHit> GraphicsRaycast_list { get; } = new(10);

    /// <summary>Fills the list with all graphics under that point of the picture, front-most first. The camera has no effect.</summary>
    public static void GraphicsRaycast(Camera? camera, Vector3 point)
    {
        if (EventSystem.Current == null) return;
        GraphicsRaycast_list.Clear();
        UiRaycast.All(new Vector2(point.X, point.Y), GraphicsRaycast_list);
    }

    /// <summary>The place from 0 to 1 across the canvas, with the distance from its plane.</summary>
    public static Vector3 CanvasWorldPosToViewportPoint(UiRect canvas, Vector3 position)
    {
        Vector3 place = canvas.Node.PointToLocal(position);
        Vector2 size = canvas.Size;
        return new Vector3(place.X / size.X + 0.5f, place.Y / size.Y + 0.5f, place.Z);
    }

    /// <summary>
    /// Hangs a mark from the program's own files on a rectangle. Anchors count from the upper left, 0, to the lower right, 8.
    /// </summary>
    public static Node? addNotificationObject(string templatePath, UiRect parent, int anchor, Sprite? sprite, Vector3? size = null)
    {
        if (Assets.BuiltIn.Load("builtin/" + templatePath + ".prefab", typeof(Node)) is not Node template)
        {
            Log.Error("The program lacks " + templatePath + ".");
            return null;
        }
        Node mark = template.Copy(parent.Node);
        if (sprite != null && mark.Get<Image>().Live() is { } image) image.Sprite = sprite;
        Vector3 own = size ?? Vector3.One;
        Vector2 room = parent.Size - new Vector2(own.X, own.Y);
        if (mark.Get<UiRect>().Live() is { } rect)
            rect.AnchoredPosition = new Vector2((anchor % 3 - 1) * 0.5f, (anchor / 3 - 1) * -0.5f) * room;
        return mark;
    }
}
