/*
 * Fills in the steps that the base class leaves open for saving to the server and for the
 * connection. Each looks first whether its network object exists and does nothing without it, so
 * progress can be kept without a network. Disconnect and Reconnect steer the client only by its
 * clock of attempts.
 */
namespace Game;

// What the player's progress asks of the network.
public sealed partial class DataHandler
{
    private const int MostChecksOfSends = 60;
    // More than the pause between two attempts.
    private const float ReconnectNow = 1000;

    protected override void SendSaveToServer(int version, byte[] data, int timestamp) =>
        PacketHandler.instance.Live()?.sendPacket_SaveData(
            SaveDataPacketBuilder.Pack(version, data, timestamp, userData.generationCount), flush: true);

    protected override void WaitForSends()
    {
        // Blocks the calling thread, for sixty sleeps of a millisecond or somewhat more, so that
        // data can still go out. Without a client the comparison is null == true, which is false,
        // and the loop ends at once.
        for (int i = 0; i < MostChecksOfSends && NetworkClient.instance.Live()?.hasUnsentData == true; i++) Thread.Sleep(1);
    }

    protected override void Disconnect()
    {
        if (NetworkPacketHandler.instance != null)
        {
            NetworkPacketHandler.instance.disconnect();
            NetworkPacketHandler.instance.reset();
        }
        // Starting the clock again puts off the next attempt by a whole pause; Reconnect does the
        // opposite.
        if (NetworkClient.instance != null) NetworkClient.instance.timeSinceLastConnectTry = 0;
    }

    protected override void BeginServerSession()
    {
        if (NetworkPacketHandler.instance != null) NetworkPacketHandler.instance.customTimeoutList.requestClientConfigsDisconnections = 0;
    }

    protected override void ForgetInternetAccess()
    {
        if (NetworkPacketHandler.instance != null) NetworkPacketHandler.instance.internetAccessFlags = InternetAccessFlags.None;
    }

    protected override void HoldConnection()
    {
        if (NetworkClient.instance != null) NetworkClient.instance.onHold = true;
    }

    protected override void Reconnect()
    {
        if (NetworkClient.instance != null) NetworkClient.instance.timeSinceLastConnectTry = ReconnectNow;
    }
}
