/*
 * Names the kinds of network; KeldaSdk.GetNetworkType answers only NO or UnKnown.
 */
namespace Game;

public enum NetworkType { WIFI, _5G, _4G, _3G, _2G, NO, UnKnown }
