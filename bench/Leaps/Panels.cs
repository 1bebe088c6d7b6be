using Game;
using Varnel.Base;

namespace Bench;

/// <summary>How much of the picture each panel takes: one that opens or closes does so within some frames.</summary>
internal sealed class Panels(Action<string, float> note)
{
    private const float MostOfPicture = 0.3f, MostFlicker = 0.03f, Whole = 0.99f, Opaque = 0.9f, Unseen = 0.02f;

    private readonly List<Graphic> graphics = [];
    private readonly Dictionary<Node, float> shares = [];
    private readonly Dictionary<Node, Steps> panels = [];
    private bool wasCovered = true;

    /// <summary>Whether a panel covers the whole picture. What lies behind it may do what it likes.</summary>
    public bool Compare()
    {
        Node? cover = Measure();
        bool isCovered = cover != null;
        foreach (Node panel in panels.Keys)
            if (shares.TryAdd(panel, 0) && isCovered) panels.Remove(panel);
        foreach ((Node panel, float share) in shares)
        {
            if (isCovered && share == 0) continue;
            if (!panels.TryGetValue(panel, out Steps steps) && !wasCovered) steps = Steps.Rest;
            // One panel's darkness takes over from another's.
            if (panel == cover && wasCovered) steps = default;
            float leap = steps.Add(new Vector3(share, 0, 0));
            if (leap > MostOfPicture) note((steps.Grew ? "comes at once: " : "goes at once: ") + panel.Name, leap);
            else if (steps.Flicker > MostFlicker) note("flickers: " + panel.Name, steps.Flicker);
            panels[panel] = steps;
            if (steps.IsAtZero) panels.Remove(panel);
        }
        return wasCovered = isCovered;
    }

    /// <summary>Answers the panel behind which nothing is seen.</summary>
    private Node? Measure()
    {
        shares.Clear();
        graphics.Clear();
        InterfaceTurns.Current.AddFrontToBack(graphics);
        Rect picture = Shown.Picture;
        foreach (Graphic graphic in graphics)
        {
            if (graphic is not Image || graphic.Opacity < Unseen || Shown.PixelsOf(graphic) is not { } place) continue;
            Rect seen = place.Cut(picture);
            float share = seen.Width * seen.Height / (picture.Width * picture.Height);
            Node panel = PanelOf(graphic.Node);
            shares[panel] = MathF.Min(1, shares.GetValueOrDefault(panel) + share * graphic.Opacity);
            if (share > Whole && graphic.Opacity > Opaque) return panel;
        }
        return null;
    }

    private static Node PanelOf(Node node)
    {
        Node? all = GUIPanels.instance.Live()?.RuntimeUI;
        while (node.Parent.Live() is { } parent && parent != all) node = parent;
        return node;
    }
}
