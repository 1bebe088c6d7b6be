/*
 * Reads, sells and gives away the levels of the characters' stunts. Each level is a number in the
 * player's save, and the same number is the index of the next price in StuntLevels. Buying checks
 * that a next level exists, spends the coins and then writes the level; free first levels take the
 * same path with a price below 1. A level can also be earned by a video, whose callback raises it.
 */
namespace Game;

public sealed partial class DataHandler
{
    private Stunt stuntToUpgrade;

    /// <summary>
    /// The level is looked up under the type that GetCharacterOriginalType answers, so characters
    /// with the same original type share it.
    /// </summary>
    public int GetCharacterStuntLevel(CharacterType character, StuntType stunt) =>
        userData.getInt(Characters.GetStuntSaveValue(Loader.GetCharacterOriginalType(character), stunt));

    public bool IsCharacterStuntUnlocked(CharacterType character, StuntType stunt) => GetCharacterStuntLevel(character, stunt) > 0;

    /// <summary>Buys the next level. A video that the player watches instead may bring it later.</summary>
    public bool TryUpgradeStunt(CharacterType character, StuntType stunt)
    {
        stuntToUpgrade = Characters.GetStunt(character, stunt);
        int level = userData.getInt(stuntToUpgrade.StuntSaveValue);
        // Has to come before the price is read: it turns away missing or empty StuntLevels and the
        // last level, which would put the index or the null-forgiving access at risk.
        if (!HasNextLevel(stuntToUpgrade)) return false;
        if (!TrySpendCoins(stuntToUpgrade.StuntLevels![level].UpgradePrice, CurrencySpendReason.upgrade_stunt)) return false;
        // After a video that was over at once it stands there already.
        userData.setInt(stuntToUpgrade.StuntSaveValue, level + 1);
        return true;
    }

    public void UnlockAllFreeStunts()
    {
        foreach (CharacterInfo info in Characters.Characters) UnlockAllFreeStuntsForCharacter(info.Character);
    }

    /// <summary>A save can be older than a stunt that costs nothing.</summary>
    public void SafetyCheckStuntUnlocks()
    {
        if (ResLoad.instance != null) UnlockAllFreeStunts();
    }

    /// <summary>
    /// Having performed a stunt is enough here, even if the completed missions fall short.
    /// </summary>
    public bool IsStuntsAvailable => HasReachedStunts || userData.getStat(StatId.StuntsPerformed) > 0;
    /// <summary>
    /// Opens one mission earlier than the completed count does: with FirstStuntMission 5, selecting
    /// index 4 is enough.
    /// </summary>
    public bool IsStuntsUnlocked => HasReachedStunts || SelectedMissionIndex >= Configs.FirstStuntMission - 1;

    private bool HasReachedStunts => GetCompletedMissionsCount() >= Configs.FirstStuntMission;

    /// <summary>
    /// With four entries the levels run from 0 to 3, and level 3 has no next. Without StuntLevels
    /// the comparison is with null and therefore false.
    /// </summary>
    private bool HasNextLevel(Stunt stunt) => userData.getInt(stunt.StuntSaveValue) < stunt.StuntLevels?.Length - 1;

    private void UnlockAllFreeStuntsForCharacter(CharacterType character)
    {
        foreach (Stunt stunt in Characters.GetStunts(character))
            if (userData.getInt(stunt.StuntSaveValue) < 1 && stunt.StuntLevels is { Length: > 0 } levels && levels[0].UpgradePrice < 1)
                TryUpgradeStunt(character, stunt.StuntType);
    }

    /// <summary>Answers whether the video is over already, as it is without adverts.</summary>
    private bool TryPayStuntByVideo(Stunt stunt)
    {
        const string report = "SDKVideo", scene = "UpgradeStunt";
        KeldaSdk sdk = KeldaSdk.Instance;
        sdk.DoEventMultiple(report, "action", "ClickBtn", "scene", scene);
        if (!sdk.HasVideo)
        {
            UIController.instance.Live()?.ShowTip("暂无广告，请稍后再试！");
            return false;
        }
        // Shared with the callback: it is true at the return only if ShowVideo called back before
        // returning. A later callback still raises the level, but the caller has already got
        // false.
        bool watched = false;
        sdk.DoEventMultiple(report, "action", "Play", "scene", scene);
        sdk.ShowVideo("OutOfCoins", () =>
        {
            // The channel can tell it again with the next video.
            if (watched) return;
            watched = true;
            sdk.DoEventMultiple(report, "num", 1, "action", "Success", "scene", scene);
            // Asked again here, since the level may have changed while the video played.
            if (HasNextLevel(stunt)) userData.addInt(stunt.StuntSaveValue, 1);
            // The level is already raised by now; without the screen only buttons and sound are
            // left out.
            if (GUIPanels.instance.Live()?.GetInstance<UiCanvas_CharacterUpgrade>().Live() is not UiCanvas_CharacterUpgrade screen) return;
            screen.UpdateStuntUpgradeButtons();
            AudioSystem.instance.Live()?.playEffectClip(SoundEffectId.Upgrade, false);
        }, null);
        return watched;
    }
}
