namespace Varnel.Base;

/// <summary>The templates that dress layouts, theme by theme. Nothing in the game uses them yet.</summary>
public sealed class LevelLayoutConfigsAsset : LevelLayoutConfigsAssetBase
{
    [IndexedBy(typeof(ThemeType))] public ThemeDecorativeObjects[] ThemesDecorativeObjects = [];
    /// <summary>The tiles that areas are made of.</summary>
    [IndexedBy(typeof(ThemeType))] public ThemeDecorativeObjects[] ThemesAreaMassDecorativeObjects = [];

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
