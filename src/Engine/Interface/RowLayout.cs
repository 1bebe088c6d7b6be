namespace Engine;

/// <summary>Children side by side. Switched off, they keep their places and can be moved by hand.</summary>
public sealed class RowLayout : LineLayout;
