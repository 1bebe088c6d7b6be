namespace Engine;

/// <summary>The low byte says across, the high one up and down.</summary>
public enum TextAlign
{
    Left = 0x1001, Centre = 0x1002, Right = 0x1003,
    TopLeft = 0x2001, Top = 0x2002, TopRight = 0x2003,
    BottomLeft = 0x3001, Bottom = 0x3002, BottomRight = 0x3003,
}
