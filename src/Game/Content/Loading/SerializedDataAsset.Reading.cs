using System.Text;

namespace Varnel.Base;

public abstract partial class SerializedDataAsset
{
    /// <summary>The last reading went well. Binary readers say so themselves.</summary>
    protected bool m_valid { get; set; }

    // What a class changes of how its data is read.
    public virtual short ExpectedVersion => 1;
    /// <summary>From this version on the data is binary; below it is JSON.</summary>
    public virtual short FirstBinaryVersion => short.MaxValue;
    public virtual object? BeforeDeserialize() => null;
    public virtual void AfterDeserialize(object? state) { }
    public virtual void ReadBinaryFields(PacketSerializer reader, int length) { }

    /// <summary>Why the game could not go on with this data; null when it can.</summary>
    internal virtual string? FindFault() => null;

    /// <summary>Takes values over from data of the version that the class expects. What the data does not name stays.</summary>
    public bool Deserialize(short version, byte[] data)
    {
        RuntimeDeserialized = RuntimeVersion = true;
        if (version != ExpectedVersion) return false;
        object? state = BeforeDeserialize();
        if (version < FirstBinaryVersion) m_valid = ReadText(data);
        else
        {
            m_valid = false;
            ReadBinaryFields(new PacketSerializer { m_readData = data, m_length = data.Length }, data.Length);
        }
        AfterDeserialize(state);
        return m_valid;
    }

    /// <summary>Takes values over from JSON. Answers whether it could be read.</summary>
    internal bool ReadText(byte[] data)
    {
        try
        {
            Json.Overwrite(this, Encoding.UTF8.GetString(data));
            return true;
        }
        catch (Exception e)
        {
            Log.Warn("The data for " + GetType().Name + " cannot be read: " + e.Message);
            return false;
        }
    }

    // Nothing in the game calls these yet: it only reads data.
    public virtual bool HasNestedAssetData => false;
    public virtual object? CollectNestedAssets() => null;
    public virtual void RestoreNestedAssets(object? assets) { }
    public virtual byte[] WriteBinaryFields() => [];
}
