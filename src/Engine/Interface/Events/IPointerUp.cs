namespace Engine;

/// <summary>Goes to what took the press, wherever the pointer is by now.</summary>
public interface IPointerUp { void OnPointerUp(PointerEvent e); }
