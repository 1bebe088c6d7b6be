/*
 * Pairs the name of a controller's clip with its length in seconds.
 */
namespace Engine;

public readonly record struct ClipInfo(string Name, float Length);
