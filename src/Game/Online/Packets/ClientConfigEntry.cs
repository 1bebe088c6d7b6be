namespace Game;

/// <summary>A configuration of the server. Version and id together tell whether the content has changed.</summary>
public readonly record struct ClientConfigEntry(short version, short _id, ClientConfigType configType, byte[] _data)
{
    /// <summary>Bytes in a message, without content.</summary>
    public const int LeastSize = 10;
}
