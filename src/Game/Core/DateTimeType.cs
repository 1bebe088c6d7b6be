/*
 * Tells apart two sources of the current time, UTC and local.
 */
namespace Game;

public enum DateTimeType { DateTime_UtcNow, DateTime_Now }
