/*
 * Names what a panel should refresh. The values are consecutive numbers, not flags, so they can't
 * be combined.
 */
namespace Game;

public enum PanelUpdateKind { None, Everything, Currency, OnlineStatus, AdAvailibity, Notification }
