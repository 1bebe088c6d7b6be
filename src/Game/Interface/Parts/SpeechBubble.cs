namespace Game;

/// <summary>Somebody says something in pictures.</summary>
public sealed class SpeechBubble : Component
{
    public Image CallerImage = null!;
    public Node EmojiHolder = null!;
    public Emoji EmojiTemplate = null!;

    // Nothing in the game calls this yet.

    /// <summary>Adds to what is said already. Each picture has its text, which can be empty.</summary>
    public void SetupBubble(SpriteId speaker, SpriteId[] emojis, string[] texts)
    {
        if (emojis.Length != texts.Length) return;
        CallerImage.Sprite = ResLoad.GetImage(speaker);
        for (int i = 0; i < emojis.Length; i++)
        {
            Node copy = EmojiTemplate.Node.Copy(EmojiHolder);
            copy.Get<Emoji>()!.SetupEmoji(emojis[i], texts[i]);
            copy.Active = true;
        }
    }
}
