namespace Game;

public enum LaneObjectHoleSize : byte { NoHole, HalfLayer, OneLayer }
