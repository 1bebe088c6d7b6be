using System.Numerics;

namespace Testing;

/// <summary>The player's hands. The mouse is the finger, as in the game.</summary>
public sealed partial class TestHost
{
    private static InputState State => InputTurns.Current.State;

    /// <summary>Presses and releases in the middle of what the node shows, in a frame each.</summary>
    public void Tap(Node node) => Tap(PixelOf(node));

    public void Tap(Vector2 pixel)
    {
        Hold(pixel);
        Release();
    }

    /// <summary>One frame with the finger down there; more of them drag.</summary>
    public void Hold(Vector2 pixel)
    {
        State.MousePosition = pixel;
        State.Buttons[0] = true;
        Frame();
    }

    public void Release()
    {
        State.Buttons[0] = false;
        Frame();
    }

    /// <summary>A quick stroke from the middle of the picture over a third of its width.</summary>
    public void Swipe(Vector2 direction)
    {
        Vector2 from = new Vector2(Screen.Width, Screen.Height) / 2, way = Vector2.Normalize(direction) * Screen.Width / 3;
        for (int i = 0; i <= 4; i++) Hold(from + way * i / 4);
        Release();
    }

    /// <summary>What a finger does in the next frame. It then rests until it is told otherwise; an ended one is gone.</summary>
    public static void Touch(int id, TouchPhase phase, Vector2 pixel)
    {
        State.Touches.RemoveAll(touch => touch.Id == id);
        State.Touches.Add(new Touch(id, phase, pixel));
    }

    /// <summary>A key that goes down and up again between two frames.</summary>
    public void Press(Key key)
    {
        State.Pressed[(int)key] = true;
        Frame();
    }

    /// <summary>From the next frame on the key is down, or up again.</summary>
    public static void Hold(Key key, bool down = true) => State.Held[(int)key] = down;

    public void Type(string text)
    {
        State.Typed = text;
        Frame();
    }

    /// <summary>Where the picture shows the middle of the node.</summary>
    public static Vector2 PixelOf(Node node)
    {
        UiRect? rect = node.Get<UiRect>();
        Vector3 middle = rect == null ? node.Position : node.PointToWorld(new Vector3(rect.Rect.Center, 0));
        Camera? camera = UiPlane.CameraOf(node);
        if (rect == null) camera = Scenes.First<Camera>();
        if (camera == null) return new Vector2(middle.X, middle.Y);
        Vector3 seen = camera.ToViewport(middle);
        return new Vector2(seen.X * Screen.Width, seen.Y * Screen.Height);
    }
}
