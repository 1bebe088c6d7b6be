namespace Game;

public abstract partial class MovementController
{
    /// <summary>Ranges up to this one are no range.</summary>
    private const float ShortestRange = 0.1f;
    /// <summary>This character's weapon is a part of his looks.</summary>
    private const CharacterType KeepsWeapon = CharacterType.Dobbo;

    /// <summary>Strikes what the character has run into, if it gives way. Some characters' blows go on along the lane.</summary>
    public virtual bool PerformPunch(LaneObject target)
    {
        LevelController level = LevelController.instance!;
        if (!SuperPowersSkill.SuperPowersActive && !level.energyController.HasEnergyLeft(EnergyType.Power)) return Refuse("No energy left");
        if (target.destroyType >= LaneObjectDestroyType.Disappear) return Refuse("Not a punchable obstacle " + target.destroyType);
        if (target.RampCollider != null) return Refuse("Cannot punch ramp");
        if (target.ObjectType == LaneObjectType.Obstacle_Trigger) return Refuse("Cannot punch trigger");

        AnimatorParameterCache.ResetTriggers(CharacterAnimator);
        CharacterAnimator.SetTrigger(HitID);
        MainController.SetCapeTrigger(HitID);
        CharacterType character = ResLoad.instance!.GetCharacterOriginalType(MainController.currentCharacter);
        ShowWeapon(level.MainCharacterController.CharacterWeapon, character);
        DataHandler.instance!.TryAddDailyMissionProgress(DailyMissionType.Punch_LaneObject, (int)target.ObjectType, 1);

        DestructionRange[] ranges = LaneObject.General.destructionRange.destructionRanges;
        int index = (int)character - 1;
        if ((uint)index >= (uint)ranges.Length) return true;
        float range = ranges[index].range;
        if (range <= ShortestRange || !LaneObject.General.IsFlagEnabled(GeneralConfigFlags.EnableDestructionRange)) return true;
        GameLog.Write(this, GameLogLevel.DLevel2, $"Starting shockwave for {character} destruction range: {range}");
        Routines.Shared.Run(StartShockwave(range));
        return true;
    }

    private bool Refuse(string reason)
    {
        GameLog.Write(this, GameLogLevel.DLevel2, reason);
        return false;
    }

    /// <summary>The character has his weapon in his hand until the blow is over.</summary>
    private static void ShowWeapon(Node? weapon, CharacterType character)
    {
        if (weapon == null) return;
        weapon.Active = true;
        if (character == KeepsWeapon) return;
        Clip? blow = ResLoad.instance!.characterInfoAsset.GetAnimationClip(character, AnimationClipType.Hit);
        SlowMotionController.DeactivateAfter(weapon, (blow != null ? blow.Length : 0) + 0.2f);
    }
}
