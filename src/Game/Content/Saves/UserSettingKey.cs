namespace Varnel.Database;

/// <summary>The names are stored. No setting belongs to one account yet.</summary>
public enum UserSettingKey { None, COUNT }
