namespace Game;

public enum LaneObjectHeightType : byte { Ignore, OneLayer, TwoLayers }
