namespace Varnel.Base;

/// <summary>What a layout is dressed as.</summary>
public enum ThemeType
{
    TESTING = 0,
}
