namespace Varnel.Database;

/// <summary>The newest configuration of one kind that the server has sent.</summary>
public sealed class ClientConfigRow
{
    /// <summary>−1 until the row is in the table.</summary>
    public long rowid { get; set; }
    // Version and id together tell whether the server has something newer.
    public short version { get; set; }
    public short id { get; set; }
    public string name { get; set; } = "";
    /// <summary>The server's bytes in Base64.</summary>
    public string data { get; set; } = "";
    /// <summary>1 once this content is in use; never stored.</summary>
    public byte _applied { get; set; }

    public ClientConfigRow() { }

    public ClientConfigRow(long rowid, short version, short id, string name, string data)
    {
        this.rowid = rowid;
        this.version = version;
        this.id = id;
        this.name = name;
        this.data = data;
    }
}
