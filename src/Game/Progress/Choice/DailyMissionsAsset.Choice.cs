namespace Game;

public sealed partial class DailyMissionsAsset
{
    /// <summary>Kinds that ask for nearly the same.</summary>
    private static readonly DailyMissionType[] Pairs =
    [
        DailyMissionType.Glide_Distance | DailyMissionType.Glide_Time,
        DailyMissionType.Run_Distance | DailyMissionType.Run_Time,
        DailyMissionType.JumpOver_LaneObjectH1 | DailyMissionType.JumpOver_LaneObjectH2,
    ];

    /// <summary>Whether the mission suits the player and the missions that he has at the moment.</summary>
    public bool CanAssignToSlots(int index)
    {
        for (int slot = 0; slot < CurrentDailyMissions.Length; slot++)
            if (IsSlotActive(slot) && !AreTypesCompatible(MissionOf(slot)!.DailyMissionType, index)) return false;
        return CurrentDailyMissions.Length == 0 || HasNeededAccessory(index) && HasNeededPowerUp(index);
    }

    public bool AreTypesCompatible(DailyMissionType type, int index)
    {
        DailyMissionType other = Missions[index].DailyMissionType;
        return type != other && Array.IndexOf(Pairs, type | other) < 0;
    }

    /// <summary>Whether the player has what the mission needs: one of those listed is enough.</summary>
    public bool HasNeededAccessory(int index)
    {
        AccessoryType[] needed = Missions[index].NeededAccessories;
        return needed.Length == 0 || Array.Exists(needed, DataHandler.instance!.IsAccessoryUnlocked);
    }

    /// <inheritdoc cref="HasNeededAccessory"/>
    public bool HasNeededPowerUp(int index)
    {
        GlobalType[] needed = Missions[index].NeededPowerUps;
        return needed.Length == 0 || Array.Exists(needed, DataHandler.instance!.IsPowerUpUnlocked);
    }
}
