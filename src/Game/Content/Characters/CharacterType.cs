namespace Game;

/// <summary>The playable characters. Saved as numbers.</summary>
public enum CharacterType : byte { None, Korvel, Yandle, Glimber, Ruckett, Dobbo, COUNT }
