using System.Text;

namespace Game;

/// <summary>What the server's saves and configurations do to this game.</summary>
internal sealed class SaveDataPacketBuilder
{
    /// <summary>The server's save, until the next frame looks at it.</summary>
    public SaveDataTamoPacket? unhandledSaveData { get; set; }

    public static SaveDataTamoPacket Pack(int version, byte[] data, int timestamp, int generationCount) => new()
    {
        version = version, timestamp = timestamp, generationCount = generationCount, saveData = data,
        hash = UpdateSaveDataJob.computeSaveHash(data, version),
    };

    /// <summary>Takes over a newer save, unless it was damaged or made elsewhere. True as well when the player's data refuses it.</summary>
    public bool applyReceivedSave(UserValueStore progress)
    {
        if (unhandledSaveData is not { } save) return false;
        unhandledSaveData = null;
        if (save.generationCount <= progress.generationCountLoaded || save.generationCount > UserValueStore.HighestCount
            || !ReadSaveDataJob.verifySaveHash(save.version, save.saveData, save.hash)) return false;
        if (progress.applySaveRecord(save.version, save.timestamp, save.generationCount, save.saveData)) progress.SaveAnyway();
        return true;
    }

    /// <summary>Replaces single texts, in all languages.</summary>
    public void applyTranslations(ClientConfigRow config)
    {
        bool ends = config.id < 1 || config.version < 1;
        if (!ends && config.version > 1 || LocalizationTable.instance is not LocalizationTable texts) return;
        texts.SetOverrideText(ends ? null : Encoding.UTF8.GetString(Convert.FromBase64String(config.data)));
        texts.ApplyOverrides();
    }

    public void applyIntValues(ClientConfigRow config)
    {
        if (config.id < 1 || config.version != 1) return;
        byte[] bytes = Convert.FromBase64String(config.data);
        PacketSerializer reader = new() { m_readData = bytes, m_length = bytes.Length };
        ClientConfigIntValues values = Main.instance!.ccIntValues;
        int count = bytes.Length / sizeof(int);
        values.ensureCapacity(count);
        for (int i = 0; i < count; i++) values.setValue(i, reader.readInt32());
    }

    // Nothing in the game calls this yet.

    /// <summary>The player's progress as it is now, which then counts as saved.</summary>
    public static SaveDataTamoPacket buildSaveDataPacket(UserValueStore progress)
    {
        byte[] data = progress.serialize(out int version);
        return Pack(version, data, Tools.getSecondsSinceEpoch(), progress.generationCount);
    }
}
