namespace Game;

/// <summary>Bit n stands for the <see cref="Site"/> of value n; nothing set means no restriction.</summary>
[Flags]
public enum SiteMask
{
    None = 0,
    MiniTown = 2,
    SweetTown = 4,
    FossilMuseum = 8,
    YouLeYuan = 16,
    Plante = 32,
    Any = -1,
}
