/*
 * Carries a promo code with a result, a wait in seconds and the rewards.
 */
namespace Game;

public sealed partial class ClaimPromoCodePacket() : NetworkPacket(PacketId.ClaimPromoCode)
{
    public int result { get; set; }
    public int waitSeconds { get; set; }
    public string code { get; set; } = "";
    public string rewards { get; set; } = "";
}
