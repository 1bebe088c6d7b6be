// Nothing in the game calls these yet.
namespace Game;

public sealed partial class LoadBalancerClient
{
    public static bool hasReceivedReply => ticksLastReceive != 0;
}
