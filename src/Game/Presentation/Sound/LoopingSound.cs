namespace Game;

/// <summary>Each value is the name of a file.</summary>
public enum LoopingSound { None, Wind, Spin, JumpJ, Countdown }
