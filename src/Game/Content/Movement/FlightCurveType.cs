/*
 * Names the flight curves; COUNT equals the number of values before it only while it stays last.
 */
namespace Game;

public enum FlightCurveType { Random, CollectableFlyStraight, NearMissAppearAndFloat, COUNT }
