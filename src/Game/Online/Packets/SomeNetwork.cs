namespace Game;

/// <summary>Other networks whose accounts the server can connect with its own.</summary>
public enum SomeNetwork : sbyte { None = 0, Varnel, Facebook, GooglePlay }
