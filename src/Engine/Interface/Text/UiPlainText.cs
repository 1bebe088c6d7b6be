namespace Engine;

/// <summary>Text of the interface without marks.</summary>
public sealed class UiPlainText : TextGraphic
{
    private protected override bool HasMarks => false;
}
