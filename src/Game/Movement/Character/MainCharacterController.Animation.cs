/*
 * Holds the animators of the character and the cape, and offers calls to override clips and set
 * triggers. The cape's animator may be null, while the character's must be assigned before use.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public Animator MyAnimator { get; set; } = null!;
    public Animator? CapeAnimator { get; set; }

    public void OverrideAnim(string clipName, Clip clip) => NotYet.Say();
    public void OverrideAnimatorClips(CharacterType character) => NotYet.Say();
    public void SetCapeTrigger(int id) => NotYet.Say();
    public void SetCapeTrigger(string name) => NotYet.Say();
    public void SetCapeBool(int id, bool value) => NotYet.Say();
    public void SetItemHighJumpAnimTrigger(int id) => NotYet.Say();
    /// <summary>Plays a state at once and answers how long a clip lasts.</summary>
    public float PlayAnimation(string state, string clip) => NotYet.Answer(0f);
}
