namespace Game;

/// <summary>This part hears from the transport how the connection is.</summary>
public abstract partial class NetworkPacketHandler
{
    private readonly ArrivalQueue<QueuedMessage> messages = new();

    /// <summary>Takes a message from any thread.</summary>
    public void addMessage(NetworkMessageType type, long data) => messages.Add(new QueuedMessage(type, data));

    private void processMessages()
    {
        List<QueuedMessage> arrived = messages.Take();
        if (arrived.Count == 0) return;
        onNetworkMessages(arrived);
        foreach (QueuedMessage message in arrived) Handle(message.myType);
    }

    private void Handle(NetworkMessageType type)
    {
        switch (type)
        {
            case NetworkMessageType.Encrypted:
                gatewayList.stopCheckingLoadBalancer();
                reset();
                encrypted = true;
                generalEvents.sendVersion();
                AddInternetAccessFlags(InternetAccessFlags.TLS);
                break;
            case NetworkMessageType.Disconnected:
                reset();
                printPacketStats();
                break;
            case NetworkMessageType.Ping or NetworkMessageType.ConnectOkStartHandshake:
                AddInternetAccessFlags(InternetAccessFlags.TCP);
                break;
            case NetworkMessageType.WaitingForMoreData:
                // A long answer is not cut off.
                customTimeoutList.restartTimeouts(LoginStep.RequestClientConfigs);
                break;
            case NetworkMessageType.UdpReply:
                AddInternetAccessFlags(InternetAccessFlags.UDP);
                break;
        }
    }
}
