namespace Engine;

/// <summary>The reader of ".font" and the word "rect".</summary>
internal static class InterfaceContent
{
    /// <summary>Lower left and upper right anchor.</summary>
    private static readonly Dictionary<string, (Vector2 Min, Vector2 Max)> Anchors = new()
    {
        ["topLeft"] = (new(0, 1), new(0, 1)), ["top"] = (new(0.5f, 1), new(0.5f, 1)), ["topRight"] = (new(1, 1), new(1, 1)),
        ["left"] = (new(0, 0.5f), new(0, 0.5f)), ["centre"] = (new(0.5f), new(0.5f)), ["right"] = (new(1, 0.5f), new(1, 0.5f)),
        ["bottomLeft"] = (new(0, 0), new(0, 0)), ["bottom"] = (new(0.5f, 0), new(0.5f, 0)), ["bottomRight"] = (new(1, 0), new(1, 0)),
        ["stretch"] = (new(0, 0), new(1, 1)), ["stretchX"] = (new(0, 0.5f), new(1, 0.5f)), ["stretchY"] = (new(0.5f, 0), new(0.5f, 1)),
    };

    public static void Register() { }
}
