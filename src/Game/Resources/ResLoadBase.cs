namespace Varnel.Base;

/// <summary>Loads what bundles hold.</summary>
public abstract partial class ResLoadBase : Component;
