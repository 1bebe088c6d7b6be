namespace Game;

/// <summary>Stands in layouts for what may be set on drawing them. It has no settings yet.</summary>
public sealed class RenderSettingsAsset : DataAsset;
