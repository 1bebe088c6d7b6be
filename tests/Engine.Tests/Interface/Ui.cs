/*
 * Makes canvases, rectangles and texts for the interface tests and compares vectors with a small
 * tolerance; Stretched and Text both build on Rect.
 */
namespace Engine.Tests.Interface;

/// <summary>Builds pieces of interface in one line each.</summary>
internal static class Ui
{
    public static Canvas Canvas(Node? parent = null) => new Node("Canvas", parent).Add<Canvas>();

    public static UiRect Rect(Node parent, float width = 100, float height = 100, string name = "Rect")
    {
        UiRect rect = new Node(name).Add<UiRect>();
        // Without keepWorld: false the new node would hold on to its world place instead of
        // sitting at its anchors.
        rect.Node.SetParent(parent, keepWorld: false);
        rect.SizeDelta = new(width, height);
        return rect;
    }

    /// <summary>As large as its parent but for a margin.</summary>
    public static UiRect Stretched(Node parent, float margin = 0, string name = "Stretched")
    {
        // With anchors at the parent's corners SizeDelta is added to the parent's size: a margin
        // of 10 turns 400 into 380.
        UiRect rect = Rect(parent, -2 * margin, -2 * margin, name);
        (rect.AnchorMin, rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        return rect;
    }

    public static UiText Text(Node parent, string words, float size = 20)
    {
        UiText text = Rect(parent, name: words).Node.Add<UiText>();
        (text.Text, text.FontSize) = (words, size);
        return text;
    }

    public static void Near(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.05f,
            string.Create(CultureInfo.InvariantCulture, $"expected {expected}, got {actual}"));

    /// <summary>
    /// Drops z, so a wrong depth goes unnoticed here.
    /// </summary>
    public static void Near(Vector2 expected, Vector3 actual) => Near(expected, new Vector2(actual.X, actual.Y));
}
