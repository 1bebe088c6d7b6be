namespace Varnel.Base;

/// <summary>An instance that belongs to a pool.</summary>
public partial class PoolItem;
