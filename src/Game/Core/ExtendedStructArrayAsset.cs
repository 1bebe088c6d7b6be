namespace Varnel.Base;

/// <summary>Base of data assets that are made of arrays of records.</summary>
public abstract class ExtendedStructArrayAsset : DataAsset;
