namespace Engine;

/// <summary>The place of the player's ears; sounds are the same everywhere.</summary>
public sealed class AudioListener : Component;
