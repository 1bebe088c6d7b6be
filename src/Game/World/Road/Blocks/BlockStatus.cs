namespace Game;

/// <summary>Where a block stands in its life.</summary>
public enum BlockStatus : byte
{
    None, Ready, Loading, Loaded, Active, Inactive, ToBePooled, Pooled, ToBeDestoyed, Destroyed,
}
