// Nothing in the game calls these yet. Tests let the runner steer himself with the autopilot.
namespace Game;

public sealed partial class MainCharacterController
{
    /// <summary>Chooses a lane by what stands around the runner, without the grid.</summary>
    public SafeLaneChoice GetSafeLaneBoxCast(float extraLength)
    {
        Vector3 position = MyTransform.Position;
        // Asked for z = 0, so this is the distance from the character's origin to the road before
        // his body, not a place in the world.
        float front = FrontOf(0);
        // The order left, middle, right must stay, because the index is worked out from the sign
        // of an object's X below.
        Span<SafeLaneChoice> choices = [new(Lane.Left, needToJump: false, needToSlide: false, isBad: false),
            new(Lane.Middle, needToJump: false, needToSlide: false, isBad: false),
            new(Lane.Right, needToJump: false, needToSlide: false, isBad: false)];
        // The with expression binds before the addition: the collider centre gets front as its Z,
        // and then the character's position is added.
        Vector3 center = position + BasicRunner.StandCollider.Center with { Z = front };
        foreach (Hit hit in LookBeside(center, front + extraLength))
        {
            if (SlowMotionController.LaneObjectOfCollider(hit.Collider).Live() is not { } thing) continue;
            // X of −2 gives index 0, exactly 0 gives 1, and 2 gives 2. The ref lets the flags of
            // several hits in one lane add up.
            ref SafeLaneChoice choice = ref choices[MathF.Sign(thing.MyTransform.Position.X) + 1];
            bool isLevel = MathF.Abs(thing.Node.Position.Y - position.Y) < 0.1f;
            // Obstacle_H1 asks for a jump whatever its height. Something without a hole or a ramp
            // closes the lane. What is left is jumped when it stands within 0.1 of his own height,
            // otherwise slid under.
            if (thing.ObjectType == LaneObjectType.Obstacle_H1) choice = choice with { needToJump = true };
            else if (thing.HoleSize == LaneObjectHoleSize.NoHole && thing.RampCollider == null) choice = choice with { isBad = true };
            else choice = isLevel ? choice with { needToJump = true } : choice with { needToSlide = true };
        }
        // Middle comes before right and right before left, whether or not a jump or slide is
        // needed. Left is returned even when it is bad too, so a caller has to look at isBad.
        return !choices[1].isBad ? choices[1] : !choices[2].isBad ? choices[2] : choices[0];
    }

    /// <summary>What is left of the stretch at z, free or not; infinitely little where nothing is known.</summary>
    public static float SliceDistanceLeft(int row, int col, float z, out FieldType fieldType, out ForceChangeType forceChange)
    {
        (fieldType, forceChange) = (FieldType.Bad, ForceChangeType.None);
        if (!TryFindSlice(row, col, z, out PathSlice slice)) return float.NegativeInfinity;
        (fieldType, forceChange) = (slice.MyFieldType, slice.ForceChange);
        // A slice from 100 with length 30 leaves 20 at z = 110. Unlike LaneSafeDistanceLeft, this
        // does not look at the field type or the ground row, so the caller must check fieldType.
        if (Covers(slice, z)) return slice.StartZ + slice.Distance - z;
        LogBlocked(row, col, z, slice);
        return float.NegativeInfinity;
    }

    public void StartAutopilot() => Node.Add<AutopilotController>();
    public void StopAutopilot() => Tools.Destroy(Node.Get<AutopilotController>());

    public float GetDefaultModeMovementSpeed() => BasicRunner.CurrentMovementSpeed;

    public void WinConditionReached(DeathCause cause)
    {
        if (cause == DeathCause.MissionTargetReached)
        {
            Main.instance!.RuntimeStatisticsValues.CompleteTarget();
            PlayMissionVictorySequence();
        }
        // Other causes pause the runner too; they just skip the target and the victory sequence.
        SetState(PlayerState.Paused);
    }

    public void LoadMissionCompletedMenu()
    {
        if (DataHandler.instance!.isMusicEnabled)
            AudioSystem.instance!.playBackgroundMusic(MusicTrack.Win, 0.1f, ".wav", loop: false);
        GUIPanels.instance!.ShowGuiPanelAsync(PanelId.UiCanvas_GameOver);
        UIController.instance!.EnableDisableResources(false);
    }

    /// <summary>Puts the clips of the character's own rig in place of those that all others use.</summary>
    public void OverrideAnimatorClips(CharacterType character)
    {
        CharacterInfoAsset characters = ResLoad.instance!.characterInfoAsset;
        CharacterRigType rig = characters.GetRigType(character);
        GameLog.Write(this, GameLogLevel.DLevel2, $"Overriding animator clips for {character} rig type {rig}");
        // Rig 0 is the common set that the others are compared with, so there is nothing to
        // replace.
        if (rig == 0) return;
        AnimClipInfo[] common = characters.GetAnimationClipInfos(0).animClipInfos;
        AnimClipInfo[] own = characters.GetAnimationClipInfos(rig).animClipInfos;
        // The two tables are paired by index, so tables of different length are left alone.
        if (common.Length != own.Length) return;
        OverrideController controller = WrapController();
        AnimationClipOverrides clips = new(controller.Overrides.Count);
        // Overrides already in place are taken over first, so clips that this rig does not replace
        // keep them.
        clips.AddRange(controller.Overrides);
        for (int i = 0; i < own.Length; i++)
        {
            // A pair counts when both entries name the same clip type. The key is the name of the
            // common clip, the value the rig's own clip.
            if (own[i].animationClip == null)
                GameLog.Write(this, GameLogLevel.DLevel2, $"{common[i].animationClipType} is null, skipping");
            else if (common[i].animationClipType == own[i].animationClipType && common[i].animationClip.Live() is { } replaced)
                clips.SetOverride(replaced.Name, own[i].animationClip);
        }
        controller.SetOverrides(clips);
    }
}
