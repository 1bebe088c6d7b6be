/*
 * Numbers the gateway events from 0; MAX, 5, counts the values before it.
 */
namespace Game;

public enum GatewayEvent { None = 0, LoadBalancerDone, UpdateRequired, FirstPingReceived, AllPingsReceived, MAX }
