/*
 * Swaps single clips in the character's controller and passes triggers and flags on to the
 * animators of his body, his cape and the springs in his hands. A replacement goes through
 * OverrideAnim, which needs MyAnimator to have a controller already, and OverrideHit uses it for
 * the punch of the current model.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public Animator MyAnimator { get; set; } = null!;
    public Animator? CapeAnimator { get; set; }

    /// <summary>Plays another clip wherever the character's controller plays the one of that name.</summary>
    public void OverrideAnim(string clipName, Clip clip)
    {
        if (string.IsNullOrEmpty(clipName) || clip == null) return;
        bool isOwnRig = ResLoad.instance!.characterInfoAsset.GetRigType(currentCharacter) != 0;
        // An override controller that is there already is used again only for a rig type other
        // than 0. In all other cases the present controller is wrapped in a new one, which the
        // animator then plays.
        OverrideController controller = isOwnRig && MyAnimator.Controller.Live() is OverrideController present
            ? present : WrapController();
        // The whole list is read, changed in one entry and set again, so that clips replaced
        // earlier on this controller keep their replacements.
        AnimationClipOverrides clips = new(controller.Overrides.Count);
        clips.AddRange(controller.Overrides);
        clips.SetOverride(clipName, clip);
        controller.SetOverrides(clips);
    }

    /// <summary>Some characters punch in a way of their own.</summary>
    internal void OverrideHit()
    {
        if (CurrentModel.customHitAnim.Live() is Clip hit) OverrideAnim(RunnerClips.Hit, hit);
    }

    private OverrideController WrapController()
    {
        OverrideController controller = new(MyAnimator.Controller!);
        MyAnimator.Controller = controller;
        return controller;
    }

    public void SetCapeTrigger(int id) => AnimatorParameterCache.SetOnlyTrigger(CapeAnimator, id);
    public void SetCapeTrigger(string name) => AnimatorParameterCache.SetOnlyTrigger(CapeAnimator, name);

    public void SetCapeBool(int id, bool value)
    {
        if (CapeAnimator != null) CapeAnimator.SetBool(id, value);
    }

    public void SetItemHighJumpAnimTrigger(int id)
    {
        AnimatorParameterCache.SetOnlyTrigger(ItemHighJumpLeft, id);
        AnimatorParameterCache.SetOnlyTrigger(ItemHighJumpRight, id);
    }

    /// <summary>Plays a state at once and answers how long a clip lasts.</summary>
    public float PlayAnimation(string state, string clip)
    {
        MyAnimator.Play(state);
        return AnimatorParameterCache.GetClipLength(MyAnimator, clip);
    }
}
