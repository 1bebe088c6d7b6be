namespace Engine;

/// <summary>Reads no input: the program sends the pointers' events by itself.</summary>
public class DummyModule : UiModule;
