/*
 * Pairs a clip with its type. The clip may be null, so whoever looks one up must allow for that.
 */
namespace Game;

public struct AnimClipInfo
{
    public AnimationClipType animationClipType;
    public Clip? animationClip;
}
