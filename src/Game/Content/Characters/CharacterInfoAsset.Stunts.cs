namespace Game;

public sealed partial class CharacterInfoAsset
{
    /// <summary>The character's stunts: those of another one when he copies them.</summary>
    public Stunt[] GetStunts(CharacterType character)
    {
        ref readonly CharacterInfo info = ref Of(character);
        return info.CopyValuesFrom == CharacterType.None ? info.Stunts : Of(info.CopyValuesFrom).Stunts;
    }

    /// <summary>An empty record when the character has no such stunt.</summary>
    public Stunt GetStunt(CharacterType character, StuntType stunt) => Find(GetStunts(character), stunt);

    public SaveItemId GetStuntSaveValue(CharacterType character, StuntType stunt) => Find(Of(character).Stunts, stunt).StuntSaveValue;

    /// <summary>−1 for a level without a score: 0 stands for a locked stunt.</summary>
    public int GetStuntScore(CharacterType character, StuntType stunt, int level) =>
        Find(GetStunts(character), stunt).StuntLevels is { } levels && level >= 1 && level < levels.Length ? levels[level].Score : -1;

    /// <summary>By the character's own stunts, even when it copies those of another one. −1 for a level that does not exist.</summary>
    public int GetStuntUpgradePrice(CharacterType character, StuntType stunt, int level) =>
        Find(Of(character).Stunts, stunt).StuntLevels is { } levels && (uint)level < (uint)levels.Length ? levels[level].UpgradePrice : -1;

    private static Stunt Find(Stunt[] stunts, StuntType type)
    {
        foreach (ref readonly Stunt stunt in stunts.AsSpan())
            if (stunt.StuntType == type) return stunt;
        return default;
    }
}
