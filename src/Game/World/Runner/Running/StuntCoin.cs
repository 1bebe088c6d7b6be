namespace Game;

/// <summary>A coin that a stunt has lifted off the road.</summary>
public readonly record struct StuntCoin(LaneObject laneObj, Vector3 originalPos, PoolItemHandle itemReference);
