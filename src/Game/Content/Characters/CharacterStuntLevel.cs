namespace Game;

/// <summary>Prices and scores of one stunt. Characters share the object of the general configuration.</summary>
public sealed class CharacterStuntLevel
{
    public StuntType StuntType;
    public StuntLevel[] stuntLevels = [];

    public int Length => stuntLevels.Length;
    public StuntLevel this[int level] { get => stuntLevels[level]; set => stuntLevels[level] = value; }
}
