/*
 * Tells single objects from groups with or without a parent; an unset field means a single object.
 */
namespace Game;

public enum LaneObjectGroupType : byte { SingleObject, Group, GroupWithParent }
