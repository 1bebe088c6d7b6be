namespace Engine;

/// <summary>What happens at the ends of a scroll view.</summary>
public enum ScrollLimit { Elastic, Clamped }
