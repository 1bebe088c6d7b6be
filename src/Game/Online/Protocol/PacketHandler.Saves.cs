namespace Game;

/// <summary>This part exchanges the player's progress with the server.</summary>
public sealed partial class PacketHandler
{
    /// <summary>Answers whether the packet has gone out. Without a flush it leaves with the next one.</summary>
    public bool sendPacket_SaveData(SaveDataTamoPacket packet, bool flush)
    {
        if (!canSendPackets) GameLog.Write(this, "cannot send save data!");
        return SendWhenLoggedIn(packet, flush);
    }

    private bool SendWhenLoggedIn(NetworkPacket packet, bool flush) => canSendPackets && send(packet, flush);

    /// <summary>The server's save ends the login.</summary>
    private void handlePacketBefore_saveData(NetworkPacket packet)
    {
        if (userId < VALID_USERID) return;
        saveReceived = true;
        customTimeoutList.removeTimeouts(LoginStep.TryLogin);
        events.unhandledSaveData = (SaveDataTamoPacket)packet;
    }

    private void TakeOverSave()
    {
        bool applied = events.applyReceivedSave(MainBase.UserDataInstance);
        if (DataHandler.instance!._sessionOpenOnce)
            SettingsBase.instance!.saveDataLoaded(justLaunched: false, saveChanged: applied, waitingForConsent: false);
        // While the player is asked his age nothing else would save his progress.
        else if (applied) DataHandler.instance.SaveInBackground();
    }
}
