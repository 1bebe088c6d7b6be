namespace Game;

/// <summary>What a full hit does to an object.</summary>
public enum LaneObjectDestroyType : sbyte { Default, FlyOff, Disappear, Indestructible, Fall }
