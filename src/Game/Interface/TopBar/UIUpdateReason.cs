/*
 * Names the reasons for an interface update; None is the default.
 */
namespace Game;

public enum UIUpdateReason { None, GUIPanelActivation, Notification, ShowDifferentResources }
