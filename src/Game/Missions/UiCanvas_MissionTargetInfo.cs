namespace Game;

public sealed partial class UiCanvas_MissionTargetInfo : GUIPanel;
