/*
 * Separates free runs from missions; None, the zero value, stands for neither.
 */
namespace Game;

public enum PlayMode : byte { None, free_run, mission }
