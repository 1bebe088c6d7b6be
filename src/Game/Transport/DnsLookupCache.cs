namespace Game;

/// <summary>Names of hosts on their way to become addresses.</summary>
public sealed partial class DnsLookupCache;
