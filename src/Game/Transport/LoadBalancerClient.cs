namespace Game;

/// <summary>Asks load balancers for the gateways there are, and gateways how far away they are.</summary>
public sealed partial class LoadBalancerClient
{
    /// <summary>Rounds of questions that found nothing since the last login.</summary>
    public static int numLoops { get; set; }
}
