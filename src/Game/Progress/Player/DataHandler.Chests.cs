namespace Game;

// One chest opens at a time; the others wait behind it, those that can.
public sealed partial class DataHandler
{
    /// <summary>When the chest may be opened, in seconds since the epoch, like <see cref="Tools.getSecondsSinceEpoch"/>.</summary>
    public int ChestTimerOpeningSeconds => userData.getInt(SaveItemId.Chest_Timer_Seconds) - MainBase.AddedSeconds;
    public void SkipChestTimer() => userData.setInt(SaveItemId.Chest_Timer_Seconds, Tools.getSecondsSinceEpoch() - 1);

    public bool IsChestReady =>
        Loader.currenciesAsset.IsChest(GetSlotChestType(0)) && ChestTimerOpeningSeconds - Tools.getSecondsSinceEpoch() <= 0;

    public int GetChestCount(GlobalType type) => userData.getInt(GetWaitingKey(type));
    public GlobalType GetSlotChestType(int slot) => slot == 0 ? (GlobalType)userData.getInt(SaveItemId.Chest_Slot_1) : GlobalType.None;

    public void AddNewChest(GlobalType type, ChestGainReason source)
    {
        if (Loader.currenciesAsset.IsChest(GetSlotChestType(0))) userData.addInt(GetWaitingKey(type), 1);
        else if (Loader.currenciesAsset.IsChest(type)) PutIntoSlot(type);
    }

    /// <summary>Takes the chest whose time has come, for the caller to open, and lets the best of those that wait move up.</summary>
    public GlobalType TryOpenSlotOneChest()
    {
        GlobalType chest = GetSlotChestType(0);
        if (!IsChestReady) return GlobalType.None;
        for (GlobalType next = GlobalType.Chest_Best; next >= GlobalType.Chest_Good; next--)
        {
            if (GetChestCount(next) < 1) continue;
            userData.addInt(GetWaitingKey(next), -1);
            PutIntoSlot(next);
            return chest;
        }
        userData.setInt(SaveItemId.Chest_Slot_1, (int)GlobalType.None);
        return chest;
    }

    /// <summary>Gives what the chest holds and answers it.</summary>
    public Structs.Value[] OpenChest(GlobalType type, ChestGainReason source)
    {
        Structs.Value[] contents = Loader.currenciesAsset.DrawChestRewards(type);
        bool noEnergy = Configs.IsFlagEnabled(GeneralConfigFlags.TightEnergy);
        foreach (Structs.Value value in contents)
            if (!noEnergy || value.Type != GlobalType.Currency_Energy)
                GiveCurrency(value.Type, value.Amount, CurrencyGainReason.chest, updateUi: false);
        return contents;
    }

    private void PutIntoSlot(GlobalType chest)
    {
        userData.setInt(SaveItemId.Chest_Slot_1, (int)chest);
        userData.setInt(SaveItemId.Chest_Timer_Seconds, Tools.getSecondsSinceEpoch() + Configs.ChestTimerInHours * 3600);
    }

    private static SaveItemId GetWaitingKey(GlobalType chest) => chest switch
    {
        GlobalType.Chest_Good => SaveItemId.Good_Chest_Count,
        GlobalType.Chest_Better => SaveItemId.Better_Chest_Count,
        GlobalType.Chest_Best => SaveItemId.Best_Chest_Count,
        _ => SaveItemId.None,
    };
}
