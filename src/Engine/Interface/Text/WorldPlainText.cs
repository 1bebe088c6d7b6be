namespace Engine;

/// <summary>Text without marks that stands in the world.</summary>
public sealed class WorldPlainText : TextRenderer
{
    private protected override bool HasMarks => false;
}
