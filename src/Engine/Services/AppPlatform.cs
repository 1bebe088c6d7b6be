/*
 * Lists the kinds of system that App.Platform can name.
 */
namespace Engine;

public enum AppPlatform { Desktop, Android, iOS }
