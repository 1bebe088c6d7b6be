namespace Engine;

/// <summary>Draws what its mask lets through. View space looks along −z, the clip cube runs from −1 to 1.</summary>
public sealed partial class Camera : Component
{
    /// <summary>Cameras draw in this order, lower ones first.</summary>
    public float Depth { get; set; }
    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 60;
    public bool Orthographic { get; set; }
    /// <summary>Half the height of the view.</summary>
    public float OrthographicSize { get; set; } = 5;
    public float Near { get; set; } = 0.3f;
    public float Far { get; set; } = 1000;
    /// <summary>What bends with the road is drawn no farther than this: there it has sunk below the horizon.</summary>
    public float BendRange { get; set; } = float.PositiveInfinity;
    public int Mask { get; set; } = -1;
    public ClearMode Clear { get; set; }
    public Color Background { get; set; } = Color.Black;
    /// <summary>The part of the picture that is drawn into, each from 0 to 1.</summary>
    public Rect ViewRect { get; set; } = new(0, 0, 1, 1);
    public RenderTexture? Target { get; set; }

    /// <summary>Orders transparent things by their depth in the view, as orthographic cameras do, not by their distance.</summary>
    public bool SortsByDepth { get; set; }

    /// <summary>Width ÷ height of what is drawn into.</summary>
    public float Aspect => Pixels is { Height: > 0 } pixels ? pixels.Width / pixels.Height : 1;

    /// <summary>What is drawn into, in pixels of the picture or the target.</summary>
    public Rect Pixels
    {
        get
        {
            (int width, int height) = Target != null ? (Target.Width, Target.Height) : (Screen.Width, Screen.Height);
            return new Rect(ViewRect.X * width, ViewRect.Y * height, ViewRect.Width * width, ViewRect.Height * height);
        }
    }

    /// <summary>Takes over everything but the pose and the switch.</summary>
    public void CopyFrom(Camera other)
    {
        (Depth, Mask, Clear, Background) = (other.Depth, other.Mask, other.Clear, other.Background);
        (FieldOfView, Orthographic, OrthographicSize, Near, Far) =
            (other.FieldOfView, other.Orthographic, other.OrthographicSize, other.Near, other.Far);
        (ViewRect, Target, SortsByDepth, BendRange) = (other.ViewRect, other.Target, other.SortsByDepth, other.BendRange);
        (view, projection, culling) = (other.view, other.projection, other.culling);
    }

    /// <summary>Draws once, now.</summary>
    public void Draw() => DrawnFrame.Current.Draw(this);

    private protected override void RunningChanged(bool running)
    {
        if (running) DrawnFrame.Current.Cameras.Add(this);
        else DrawnFrame.Current.Cameras.Remove(this);
    }
}
