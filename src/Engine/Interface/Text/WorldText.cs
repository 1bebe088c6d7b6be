namespace Engine;

/// <summary>Rich text that stands in the world.</summary>
public sealed class WorldText : TextRenderer
{
    private protected override bool HasMarks => true;
}
