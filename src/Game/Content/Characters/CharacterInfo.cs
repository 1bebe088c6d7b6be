namespace Game;

public struct CharacterInfo()
{
    public CharacterType Character;
    public CharacterRigType characterRigType;
    public SaveFlagId UnlockSaveValue;
    public SaveItemId AccessoryEquippedSaveValue;
    public CharacterPowerUps[] PowerUps = [];
    public Stunt[] Stunts = [];
    public CharacterModelAsset? characterModelAsset;
    public TextId CharacterName;
    public SpriteId characterIcon;
    /// <summary>The icon after a mission that was lost.</summary>
    public SpriteId characterIconLost;
    public SoundEffectId CharacterSelectAudio;
    public SoundEffectId CharacterSpecialJumpAudio;
    public SoundEffectId CharacterFallAudio;
    /// <summary>The character whose stunts this one uses, if any.</summary>
    public CharacterType CopyValuesFrom;
    public AccessoryType defaultAccessory;

    // Nothing in the game reads these yet.
    public SpriteId characterIconHidden;
    public AccessoryType[] UsableAccessories = [];
}
