namespace Game;

/// <summary>Told how the server has answered a login with an account of another network.</summary>
public delegate void SomeLoginHandler(SomeLoginPacket reply);
