namespace Game;

/// <summary>Where to run next, and how to get through there.</summary>
public readonly record struct SafeLaneChoice(Lane lane, bool needToJump, bool needToSlide, bool isBad);
