// Nothing in the game calls these yet.
namespace Game;

public sealed partial class CharacterInfoAsset
{
    /// <summary>
    /// Gives the id without loading the picture.
    /// </summary>
    public SpriteId GetCharacterIconId(CharacterType character) => Of(character).characterIcon;
    public Sprite? GetCharacterIconHidden(CharacterType character) => ResLoad.GetImage(Of(character).characterIconHidden);
    /// <summary>
    /// Hands out the record's own array, not a copy, so writing to it would change the character
    /// for everyone.
    /// </summary>
    public AccessoryType[] GetUsableAccessories(CharacterType character) => Of(character).UsableAccessories;
}
