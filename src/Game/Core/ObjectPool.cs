namespace Varnel.Base;

/// <summary>Keeps instances of a template ready.</summary>
public partial class ObjectPool;
