namespace Game;

/// <summary>Answers whether what the animation does of its own is to happen as well.</summary>
public delegate bool ObjectAnimationCallback(ObjectAnimation animation);
