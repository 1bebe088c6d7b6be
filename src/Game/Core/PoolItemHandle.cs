namespace Varnel.Base;

/// <summary>Refers to one use of a pooled instance; it goes stale when the instance is given back.</summary>
public partial struct PoolItemHandle;
