namespace Game;

public sealed partial class CharacterInfoAsset : DataAsset
{
    public GlobalType myType;
    [IndexedBy(typeof(CharacterType), First = 1, Key = nameof(CharacterInfo.Character))]
    public CharacterInfo[] Characters = [];
    [IndexedBy(typeof(CharacterRigType), Key = nameof(AnimationClipInfos.rigType))]
    public AnimationClipInfos[] animationClipInfos = [];
}
