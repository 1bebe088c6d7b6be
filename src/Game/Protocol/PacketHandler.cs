namespace Game;

public sealed partial class PacketHandler : NetworkPacketHandler
{
    public new static PacketHandler? instance { get; private set; }

    public bool clientConfigsApplied { get; set; }

    public void ApplyAllClientConfigs() => NotYet.Say();
    public bool sendPacket_SaveData(SaveDataTamoPacket packet, bool flush) => NotYet.Answer(false);
    public int connectingToServerProgress() => NotYet.Answer(0);

    protected override void OnCreate()
    {
        instance = this;
        NetworkPacketHandler.instance = this;
    }
}
