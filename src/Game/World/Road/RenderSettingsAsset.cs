namespace Game;

/// <summary>Stands in layouts for what may be set on drawing them.</summary>
public sealed class RenderSettingsAsset : DataAsset;
