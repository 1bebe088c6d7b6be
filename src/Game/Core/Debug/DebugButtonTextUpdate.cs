namespace Game;

/// <summary>Writes the text of an entry of the debug window before it is drawn.</summary>
public delegate void DebugButtonTextUpdate(DebugButton button);
