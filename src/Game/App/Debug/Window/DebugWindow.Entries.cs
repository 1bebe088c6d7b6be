/*
 * Builds the window's list of entries, once, in the order in which they are drawn. Most are made
 * by the local Add and have only a customGUI method, which does their drawing and their presses; a
 * few use onClick and updateText and leave the drawing to drawButton. Some entries get their state
 * here from the save or the preferences, and some are kept in fields of the window as well.
 */
namespace Game;

public sealed partial class DebugWindow
{
    private const string AbTestGroupKey = "AbTestGroup";

    private bool populated;

    public partial void populateInGame()
    {
        // The entries hold their own state, such as Expanded and Input, which a second filling
        // would throw away.
        if (populated) return;
        populated = true;
        buttons.Clear();

        // This has to stay first: the window draws entry 0 in its top row and gives it no pin
        // button.
        buttons.Add(new DebugButton("touches", onClick: null, updateText_touches, customGUI: null)
        {
            CustomPositionin = true, ShowWhileMinimized = true,
        });
        Add("view save data", customGUI_ViewSaveData);
        Add("Add coins", customGUI_AddCoins);
        Add("timescale", customGUI_TimeScale).ShowWhileMinimized = true;
        Add("runSpeed", customGUI_RunSpeed);
        Add("frame rate", customGUI_FrameRate);
        Add("Immortal", customGUI_Immortal);
        Add("SkipMission", customGUI_SkipMission);
        Add("Reroll DailyMissions", customGUI_DailyMissions);
        minimizedButtons.Add(Add("Lag", customGUI_Lag));
        Add("Open panel", customGUI_OpenPanel);
        Add("Powerup", customGUI_PowerUp);
        Add("seed", customGUI_Seed);
        Add("Model preview scene", customGUI_ModelPreview);
        Add("AntiAliasing", customGUI_AntiAliasing);
        // drawButton calls updateText before it draws, so the label follows the setting even when
        // something else changes it.
        buttons.Add(new DebugButton("ParticleEffects", onClick_ParticleEffects, updateText_ParticleEffects, customGUI: null));
        buttons.Add(new DebugButton("IgnoreCollectables", onClick_IgnoreCollectables, updateText_IgnoreCollectables, customGUI: null));
        DebugButton disk = Add("Slow disk", customGUI_SlowDisk);
        // The longest delay in milliseconds, as customGUI_SlowDisk saved it. Expanded stands for
        // paused in this entry.
        disk.customInt = save.GetInt(DebugPrefKey.SlowDiskSimulation_Int);
        disk.Expanded = IsLoadingPaused;
        DebugButton_OnScreenDisplay = Add("On screen debug", customGUI_OnScreenDisplay);
        DebugButton_OnScreenDisplay.customData = ReadOnScreenTexts();
        onScreenTextOffsetY = Preferences.GetInt(OffsetKey);
        Add("Stats", customGUI_Stats);
        Add("Clear save", customGUI_ClearSave);
        Add("Unlock all characters", customGUI_UnlockAll);
        Add("Unlock accessories", customGUI_UnlockAccessories);
        Add("DebugShader", customGUI_DebugShader);
        DebugButton_SiteRestrictions = Add("siteRestrictions", customGUI_SiteRestrictions);
        // customGUI_SiteRestrictions casts this to int without a check, so it needs a number
        // before the first drawing; null would throw.
        DebugButton_SiteRestrictions.customData = 0;
        Add(ButtonText_CorruptSave, customGUI_CorruptSave);
        Add("Ads", customGUI_Ads);
        Add("Add scores", customGUI_AddScores);
        Add("Add FreeRunDistance", customGUI_AddFreeRunDistance);
        Add("Reroll SingleRunBonuses", customGUI_RerollBonuses);
        Add("Reroll SingleRunBonuses", customGUI_RerollFreeShopItem);
        Add("Network", customGUI_Network);
        Add(ButtonText_StartOffset, customGUI_StartOffset);
        DebugButton_FastNotifications = Add("Fast notifications", customGUI_FastNotifications);
        Add("Warp", customGUI_Warp);
        Add("SpawnStuntBlock", customGUI_SpawnStuntBlock);
        DebugButton_ErrorPause = Add("ErrorPause", customGUI_ErrorPause);
        DebugButton_JobQueueControl = Add("JobQueueControl", customGUI_JobQueueControl);
        DebugButton_ForceAbTest = Add("AB test group", customGUI_AbTestGroup);
        // Without a stored group this is -1, and the text field starts with the same number.
        DebugButton_ForceAbTest.customInt = Preferences.GetInt(AbTestGroupKey, -1);
        DebugButton_ForceAbTest.Input = ByteOrderUtil.IntToText(DebugButton_ForceAbTest.customInt);
        Add("resolution", customGUI_Resolution);
        Add("DebugError", customGUI_DebugError);
        Add("GC", customGUI_Garbage);
        Add("debugDetailed", customGUI_DetailLevels);
        Add("Memory", customGUI_Memory);
        Add("Analytics", customGUI_Analytics);
        // Decided once, while filling: a Main that appears later does not take the entry away.
        if (Main.instance == null)
            buttons.Add(new DebugButton("Debug asset bundle", static _ => ResLoadBase.debugAssetBundlesOnStartup = true,
                updateText: null, customGUI: null));

        // Returns the entry so that the caller can pin it, give it data or keep it.
        DebugButton Add(string text, DebugButtonAction draw)
        {
            DebugButton button = new(text, onClick: null, updateText: null, draw);
            buttons.Add(button);
            return button;
        }
    }
}
