namespace Varnel.Base;

/// <summary>Where tools offer to make a new data asset of the class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AssetMenuAttribute(string path) : Attribute
{
    public string Path => path;
}
