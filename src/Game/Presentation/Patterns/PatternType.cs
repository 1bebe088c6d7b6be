/*
 * Selects the formula by which MovementPattern.PositionAt computes its offset; None gives zero.
 */
namespace Bezier;

public enum PatternType { None, StraightLine, PerlinNoise, SineWave, AnimationCurve, BezierCurve, BezierCurveGroup }
