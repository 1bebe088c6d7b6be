/*
 * Image chooses its shape, and the size it asks for, by this.
 */
namespace Engine;

public enum ImageKind { Simple, Sliced, Tiled, FilledAcross, FilledUp, FilledRound }
