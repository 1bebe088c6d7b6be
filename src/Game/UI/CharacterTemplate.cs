namespace Game;

/// <summary>A character's entry in a list.</summary>
public partial class CharacterTemplate : Component;
