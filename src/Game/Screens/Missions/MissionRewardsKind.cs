/*
 * Tells kinds of mission rewards apart, with None as default value.
 */
namespace Game;

public enum MissionRewardsKind { None, CompletedMission, SlotChest, ExtraChest }
