/*
 * Chooses whether a level start reaches its target site by running or by teleport.
 */
namespace Game;

public enum LevelStartType : byte { RotateCameraAndRunToTargetSite, TeleportToTargetSite }
