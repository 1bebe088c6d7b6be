namespace Game;

public sealed partial class Mission
{
    /// <summary>Something that is said in a mission. Nothing in the game says it yet.</summary>
    public struct SpeechBubble()
    {
        public SpriteId SpeakerIcon;
        public bool IsPlayer;
        public SpriteId[] Emojis = [];
        public string[] Texts = [];
    }
}
