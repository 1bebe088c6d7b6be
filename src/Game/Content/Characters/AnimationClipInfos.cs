/*
 * Holds the clips of one rig, ordered by clip type from number 1; GetAnimationClip subtracts one
 * and relies on that order.
 */
namespace Game;

public struct AnimationClipInfos()
{
    public CharacterRigType rigType;
    [IndexedBy(typeof(AnimationClipType), First = 1)] public AnimClipInfo[] animClipInfos = [];
}
