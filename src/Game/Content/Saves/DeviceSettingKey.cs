namespace Varnel.Database;

/// <summary>The names are stored.</summary>
public enum DeviceSettingKey { None, Version, SelectedAccount, Lang, COUNT }
