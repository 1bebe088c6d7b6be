namespace Varnel.Base;

/// <summary>A panel that waits for its turn to be loaded.</summary>
public readonly record struct PanelRequest(
    PanelId panel, object?[]? args, Node? linkedItem, BundleLoadRequest[]? linkedLoads, int id);
