/*
 * Switches the runner from one movement state to another and keeps animator, cape, carried item,
 * sounds and the ground and drop flags in step with it. The slide loop, the landing and the stunts
 * all come through ChangeMovementState, which writes MovementState last, so that its helpers still
 * see the state being left. The camera offset at the end is used by the stunt camera.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    /// <summary>The one place where the state changes, with all that is seen and heard of it.</summary>
    public override void ChangeMovementState(MoveState next)
    {
        // Asking for the current state again does nothing, so no animation starts twice.
        if (next == MovementState || !Enabled) return;
        AnimatorParameterCache.ResetTriggers(CharacterAnimator);
        switch (next)
        {
            case MoveState.Running or MoveState.ClimbingRamp:
                SetOnGround(true);
                // Both flags must be read before DropInProgress is cleared below. While
                // SlideInProgress is set, no run trigger is sent: SlideLoop comes here before it
                // clears that flag.
                if (DropInProgress || JumpInProgress) SetTriggerWithItems(LandId);
                else if (!SlideInProgress) SetTrigger(RunId);
                DropInProgress = false;
                break;
            case MoveState.Jumping:
                DropInProgress = false;
                SetOnGround(false);
                BeginJumpAnimation();
                SetTriggerWithItems(JumpId);
                break;
            case MoveState.Dropping:
                DropInProgress = true;
                SetOnGround(false);
                SetTrigger(GlideInProgress ? GlideID : DropId);
                // The item gets DropId even when the runner glides, so SetTriggerWithItems would
                // not do here.
                if (PogostickSkill.PogostickActive) MainController.SetItemHighJumpAnimTrigger(DropId);
                break;
            case MoveState.Sliding:
                DropInProgress = false;
                SetOnGround(true);
                AudioSystem.instance!.playEffectClip(SoundEffectId.FastLanding, force: false);
                SetTrigger(SlideId);
                break;
            case MoveState.QuickLanding:
                // A quick landing counts as a drop: CanBeginSlide holds the roll back until
                // Running has cleared this flag.
                DropInProgress = true;
                SetOnGround(false);
                AudioSystem.instance!.playEffectClip(SoundEffectId.FastLanding, force: false);
                SetTrigger(LandQuicklyId);
                break;
            case MoveState.Rolling:
                DropInProgress = false;
                SetOnGround(true);
                SetTrigger(RollId);
                break;
            case MoveState.FreeFalling:
                DropInProgress = true;
                SetOnGround(false);
                SetTrigger(DropId);
                CryOut();
                break;
            case MoveState.Dead:
                // In the air EndStunt calls this method again through LandQuickly, which can leave
                // QuickLanding and a drop behind. The next lines cancel that drop, and the
                // assignment at the end puts Dead over it.
                if (IsRiding) EndStunt(false);
                if (DropInProgress || JumpInProgress) CancelJump(LaneObject.General.MovementTransitionDuration, backToRunning: false);
                DropInProgress = false;
                ForceStopAllMovement();
                PlayDeathAnim();
                CryOut();
                break;
        }
        GameLog.Write(this, GameLogLevel.DLevel2, $"ChangeMovementState nextState {next} prevState {MovementState}");
        MovementState = next;
    }

    /// <summary>One jump in ten is a somersault.</summary>
    private void BeginJumpAnimation()
    {
        bool special = Rng.Shared.Value <= 0.1f;
        CharacterAnimator.SetInt(JumpTypeID, special ? 2 : 1);
        // The voice replaces the jump sound. If the character has none, the id is 0 and the jump
        // is silent.
        if (special) PlayVoice(ResLoad.instance!.characterInfoAsset.GetSpecialJumpAudio(MainController.currentCharacter));
        else AudioSystem.instance!.playEffectClip(SoundEffectId.Jump, force: false);
    }

    private void CryOut() => PlayVoice(ResLoad.instance!.characterInfoAsset.GetFallAudio(MainController.currentCharacter));

    private static void PlayVoice(SoundEffectId sound)
    {
        if (sound != 0) AudioSystem.instance!.playEffectClip(sound, force: true);
    }

    private void SetTrigger(int id)
    {
        CharacterAnimator.SetTrigger(id);
        MainController.SetCapeTrigger(id);
    }

    private void SetTriggerWithItems(int id)
    {
        SetTrigger(id);
        if (PogostickSkill.PogostickActive) MainController.SetItemHighJumpAnimTrigger(id);
    }

    /// <summary>Raises or lowers the camera while something special happens.</summary>
    private void SetCameraDollyOffset(Vector3 offset)
    {
        CameraSettings settings = LevelController.instance!.RunningCameraDolly.Settings;
        // An offset of practically zero switches the height offset off; the three values are
        // written in either case.
        if (offset.Length() < 1e-5f) settings.Y.Offset = OffsetMode.NoOffset;
        else
        {
            settings.Y.Offset = OffsetMode.Fixed;
            if (JumpInProgress || DropInProgress) settings.Y.Smoothening = 20;
        }
        settings.X.OffsetValue = offset.X;
        settings.Y.OffsetValue = offset.Y;
        settings.Z.OffsetValue = offset.Z;
    }
}
