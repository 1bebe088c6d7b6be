/*
 * Serves as question and answer alike: all four fields travel both ways, and those not set go out
 * with their defaults.
 */
namespace Game;

/// <summary>Asks for what a code is worth, and brings it: see <see cref="PromoRewardList"/>.</summary>
public sealed class ClaimPromoCodePacket() : NetworkPacket(PacketId.ClaimPromoCode)
{
    public PromoCodeResult result { get; set; }
    public int waitSeconds { get; set; }
    public string code { get; set; } = "";
    public string rewards { get; set; } = "";

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeInt32((int)result);
        serializer.writeInt32(waitSeconds);
        writeText(serializer, code);
        writeText(serializer, rewards);
    }

    protected override void readFields(PacketSerializer received)
    {
        // The number is not checked, so 9 would become a result without a name; whoever switches
        // over it needs a default case.
        result = (PromoCodeResult)received.readInt32();
        waitSeconds = received.readInt32();
        code = readText(received);
        rewards = readText(received);
    }
}

/// <summary>
/// The numbers are sent, so a new result belongs at the end.
/// </summary>
public enum PromoCodeResult { NotFound = 0, Ok, NoClaimsLeft, Expired, RateLimited, DatabaseError, UserAlreadyClaimed }
