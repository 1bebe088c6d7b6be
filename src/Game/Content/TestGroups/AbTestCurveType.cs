namespace Game;

public enum AbTestCurveType { None, MAX }
