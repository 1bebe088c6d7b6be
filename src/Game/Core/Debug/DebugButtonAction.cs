namespace Game;

/// <summary>What an entry of the debug window does when it is pressed, or how it draws itself.</summary>
public delegate void DebugButtonAction(DebugButton button);
