namespace Varnel.Base;

/// <summary>The templates that dress layouts; both lists have an entry for each <see cref="ThemeType"/>.</summary>
public sealed class LevelLayoutConfigsAsset : LevelLayoutConfigsAssetBase
{
    public ThemeDecorativeObjects[] ThemesDecorativeObjects = [];
    /// <summary>The tiles that areas are made of.</summary>
    public ThemeDecorativeObjects[] ThemesAreaMassDecorativeObjects = [];

    public struct ThemeDecorativeObjects()
    {
        public DecorativeObjects[] decorativeObjects = [];
    }

    public struct DecorativeObjects()
    {
        public GlobalType globalType;
        public DecorativeInfo[] decorativeInfo = [];
    }

    public struct DecorativeInfo
    {
        public Node? prefab;
    }
}
