namespace Game;

/// <summary>Told which ping was answered: the ticks that were sent with it.</summary>
public delegate void PingFinishedHandler(long ticks);
