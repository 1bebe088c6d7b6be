namespace Varnel.Input;

/// <summary>What an action of the interface does.</summary>
public delegate void UIActionHandler(ID id, string? arg, Node? instance);
