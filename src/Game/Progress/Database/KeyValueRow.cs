namespace Varnel.Database;

/// <summary>A named text of a settings table.</summary>
public sealed class KeyValueRow
{
    public const string tableKeyValDevice = "KeyValDevice";
    public const string tableKeyValUser = "KeyValUser";

    /// <summary>0 until the row is in the table.</summary>
    public long rowid { get; set; }
    public string key { get; set; } = "";
    public string? value { get; set; }
    /// <summary>1 when the value is newer than the table's.</summary>
    public byte _changed { get; set; }
}
