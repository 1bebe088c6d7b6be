namespace Game;

/// <summary>The face of the middle wall on which the character runs.</summary>
public enum WallSide { LeftSide, RightSide }
