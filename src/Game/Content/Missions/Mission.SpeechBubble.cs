namespace Game;

public sealed partial class Mission
{
    public struct SpeechBubble()
    {
        public SpriteId SpeakerIcon;
        public bool IsPlayer;
        public SpriteId[] Emojis = [];
        public string[] Texts = [];
    }
}
