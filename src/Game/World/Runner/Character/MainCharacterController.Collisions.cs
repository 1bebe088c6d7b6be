/*
 * Answers bumps and head-on hits. A side bump only shakes, sounds and shows. A head-on hit first
 * passes the ramp test, then may take energy and open the tutorial, and ends with the active
 * controller's punch, whose result decides between the sound of a smash and the effect of being
 * hurt.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    /// <summary>A bump from the side hurts, but costs nothing.</summary>
    public void SideCollision()
    {
        if (!Settings.Features!.Immortal) PlayHitEffect();
        PlayKnock();
        CameraController.instance!.ShakeCamera(CameraShakeType.Side_Collision_Shake, 1, 1);
    }

    public void HeadOnCollision(LaneObject hit)
    {
        // A ramp in his way is there to be run up, so this must come before the camera shakes or
        // any energy is lost.
        if (hit.RampCollider.Live() is { } ramp && IsRampOfHisLane(LevelController.GetClosestLane(ramp.Position.X))) return;
        CameraController.instance!.ShakeCamera(CameraShakeType.Full_Collision_Shake, 1, 1);
        // An immortal character still punches, but loses no energy and shows no hurt.
        if (Settings.Features!.Immortal)
        {
            ActiveController.PerformPunch(hit);
            return;
        }
        // The order of the tests counts, because ProcessCollisionEnergy takes energy as it
        // answers. Who is invulnerable is not charged, and only a hit that he survives can lead to
        // the tutorial. Time slows only if the panel has opened.
        if (!IsInvulnerable && !ProcessCollisionEnergy(hit) && !LaneObject.General.IsFlagEnabled(GeneralConfigFlags.EnableInstakill)
            && DataHandler.instance!.CheckIfFirstCollision()
            // Closing the tutorial is what lets the time run again.
            && GUIPanels.instance!.ShowGUIPanel(PanelId.UiCanvas_Tutorial,
                UiCanvas_Tutorial.GetArgs(TutorialType.Glove), linkedItem: null) != null)
            SlowMotionController.StartSlowMotion(0.3f, 0.5f, 0);
        if (ActiveController.PerformPunch(hit)) AudioSystem.instance!.playEffectClip(SoundEffectId.ZhuangJi, force: false);
        else
        {
            PlayHitEffect();
            PlayKnock();
        }
    }

    /// <summary>The character runs up the ramps of his own lane, and of the one that he is changing to.</summary>
    private bool IsRampOfHisLane(Lane lane)
    {
        if (lane == ActiveController.CurrentLane)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Blocked head on collision with ramp that is on same lane as character");
            return true;
        }
        // Only the basic runner has a requested lane, and it counts only while the change is going
        // on.
        if (ActiveController != BasicRunner || !BasicRunner.LaneChangeInProgress || lane != BasicRunner.RequestedLane) return false;
        GameLog.Write(this, GameLogLevel.DLevel2, $"Blocked head on collision with ramp during lane change");
        return true;
    }

    /// <summary>Answers whether the hit has killed the character.</summary>
    private bool ProcessCollisionEnergy(LaneObject hit)
    {
        // With super powers active the hit takes no energy and so cannot kill.
        if (SuperPowersSkill.SuperPowersActive) return false;
        LevelController level = LevelController.instance!;
        // The loss has to be booked before the question of death, which depends on what is left.
        level.energyController.ProcessHeadOnCollisionEnergyLoss(hit.ObjectType);
        if (!ActiveController.CheckCollisionEnergyDeath()) return false;
        level.reasonOfDeath = hit.ObjectType.ToString();
        // The place is kept relative to the block, not to the world.
        if (hit.Node.GetAbove<Block>().Live() is { } block) level.reasonOfDeathOffset = hit.Node.Position - block.Node.Position;
        return true;
    }

    private static void PlayKnock() => AudioSystem.instance!.playEffectClip(SoundEffectId.Minor, force: false);

    private void PlayHitEffect() =>
        LevelController.instance!.PlayEffect(EffectId.Character_Hit, MyTransform.Position, MyTransform, laneObject: null,
        minimumDuration: 0, keepOffset: false);
}
