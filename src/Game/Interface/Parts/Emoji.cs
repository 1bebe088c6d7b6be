namespace Game;

/// <summary>A picture with a word or two in a speech bubble.</summary>
public sealed class Emoji : Component
{
    public Image EmojiImage = null!;
    public UiText EmojiText = null!;

    /// <summary>Shows the picture and the text, or only one of them where the other is none or empty.</summary>
    public void SetupEmoji(SpriteId image, string text)
    {
        EmojiImage.Enabled = image != SpriteId.None;
        if (image != SpriteId.None) EmojiImage.Sprite = ResLoad.GetImage(image);
        EmojiText.Node.Active = text.Length > 0;
        if (text.Length > 0) EmojiText.Text = text;
    }
}
