namespace Game;

/// <summary>Each value is the name of a template.</summary>
public enum UIBackgroundType : byte
{
    None = 0, UIBackground_Default, UIBackground_BlueTint, UIBackground_SolidLightBlue, UIBackground_PurpleTint,
    UIBackground_GreenTint = 5, UIBackground_BlueGlow,
}
