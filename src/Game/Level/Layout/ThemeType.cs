namespace Varnel.Base;

/// <summary>What a layout is dressed as; its number is the theme's place in <see cref="LevelLayoutConfigsAsset"/>.</summary>
public enum ThemeType
{
    TESTING = 0,
}
