namespace Varnel.Base;

/// <summary>The object that lives as long as the application.</summary>
[Order(frame: -1000)]
public abstract partial class MainBase : Component;
