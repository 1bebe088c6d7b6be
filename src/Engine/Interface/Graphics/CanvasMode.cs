/*
 * Tells three kinds of canvas apart; Overlay, being zero, is the default value.
 */
namespace Engine;

public enum CanvasMode { Overlay, Camera, World }
