namespace Game;

/// <summary>The curves that a test group can replace: none yet.</summary>
public enum AbTestCurveType { None, MAX }
