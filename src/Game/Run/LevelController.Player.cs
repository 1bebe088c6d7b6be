namespace Game;

public sealed partial class LevelController
{
    /// <summary>Builds the player's character, or a copy that only stands there.</summary>
    public static Node InstantiatePlayer(CharacterType character, AccessoryType accessory, bool asPlayer) =>
        NotYet.Answer<Node>(new("Player"));
}
