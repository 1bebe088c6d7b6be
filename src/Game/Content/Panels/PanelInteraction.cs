namespace Game;

/// <summary>What a panel does to the panels below it.</summary>
public enum PanelInteraction { None, HideOthersWhileVisible, HideOthersAndSwitchToScreenSpace, SwitchToScreenSpace }
