namespace Game;

/// <summary>What the chosen character adds to a run.</summary>
public record struct ActiveRunBonus(RunBonusType RunBounusType, float RunBonusValue);
