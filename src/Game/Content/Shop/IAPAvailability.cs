/*
 * Grades an in-app purchase from unavailable, the zero value, to available, with a separate state
 * for hours.
 */
namespace Game;

public enum IAPAvailability { UnAvailable, RestorableOnly, Available, AvailableForHours }
