namespace Game;

/// <summary>What a badge looks like.</summary>
public enum NotificationType : byte { NONE, EXCLAMATION_MARK, AVAILABLE_COUNT, POINT_TO_CLICK, POINT_ONLY, HIGHLIGHT_ONLY }
