namespace Game;

/// <summary>Each value is the name of a file.</summary>
public enum MusicTrack { None, Game, Menu, Win }
