namespace Game;

/// <summary>A character's entry in a list that only shows pictures. Nothing in the game uses it yet.</summary>
public sealed class CharacterSelectTemplate : Component
{
    public Image CharacterImage = null!;
    public Image SelectedImage = null!;
    public Image LockedImage = null!;
}
