namespace Game;

public sealed partial class CharacterInfoAsset : DataAsset
{
    public GlobalType myType;
    [IndexedBy(typeof(CharacterType), First = 1)] public CharacterInfo[] Characters = [];
    [IndexedBy(typeof(CharacterRigType))] public AnimationClipInfos[] animationClipInfos = [];
}
