namespace Game;

/// <summary>Pictures that are part of the build.</summary>
public enum LoadedImageId { None, GreenIndicator, YellowIndicator, COUNT }
