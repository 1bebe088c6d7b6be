/*
 * The age gate's two steps: age first, then data consent.
 */
namespace Game;

public enum AgeGateViewType { Age, UserData }
