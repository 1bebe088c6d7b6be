namespace Varnel.Base;

/// <summary>Kinds of lines; development switches each on and off.</summary>
[Flags]
public enum GameLogLevel
{
    DLevel1 = 1,
    DLevel2 = 2,
    DLevel3 = 4,
    DLevel4 = 8,
    DInputs = 16,
    DMultiplayer = 32,
    DNetwork = 64,
    DDatabase = 128,
}
