namespace Engine;

/// <summary>Rich text of the interface: it reads the marks &lt;color=#RRGGBBAA&gt;, &lt;u&gt; and &lt;link=id&gt;.</summary>
public class UiText : TextGraphic
{
    private protected sealed override bool HasMarks => true;

    /// <summary>The id of the link under a pixel of the picture, or null.</summary>
    public string? LinkAt(Vector2 pixel) => FindLink(pixel);
}
