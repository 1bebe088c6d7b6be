namespace Bench;

/// <summary>Something that nobody expects from one frame to the next. Its size is in units, degrees or parts of the picture.</summary>
internal readonly record struct Leap(string What, float Size, int Seed, float Second, string Where);
