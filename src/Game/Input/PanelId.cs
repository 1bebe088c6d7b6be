/*
 * Numbers the panels as bytes. Keep each name's spelling, odd letters included, since the class
 * and the template go by it.
 */
namespace Game;

/// <summary>Each name is also the class and the template of the panel.</summary>
public enum PanelId : byte
{
    /// <summary>
    /// A row's first number continues the row above, so a name added to this row would silently
    /// share 6 with UiCanvas_MissionCompleted.
    /// </summary>
    None = 0, UiCanvas_Home, UiCanvas_GamePlay, UiCanvas_Settings, UiCanvas_GameOver, UiCanvas_MissionTargetReched,
    UiCanvas_MissionCompleted = 6, UiCanvas_ContinueRun, UiCanvas_MissionArea, UiCanvas_PauseMenu, UiCanvas_QuitMenu,
    UiCanvas_MissionJournal = 11, UiCanvas_MissionRewards, UiCanvas_AvailableChests, UiCanvas_Tutorial, UiCanvas_RateMe,
    UiCanvas_Popup = 16, UiCanvas_SingleRunUnlock, UiCanvas_IntroComic, UiCanvas_DailyMissions, UiCanvas_LoginCalendar,
    UiCanvas_CharacterSelect = 21, UiCanvas_MissionTargetInfo, UiCanvas_CharacterUpgrade, UiCanvas_StuntUpgrade,
    UiCanvas_WheelOfFortune = 25, UiCanvas_Leaderboards, UiCanvas_Shop, UICanvas_SpecialOffer, UiCanvas_FreeRunLeaderboard,
    /// <summary>
    /// COUNT follows 30 and 31, so it is 32.
    /// </summary>
    UiCanvas_AgeGate = 30, UiCanvas_OfferView, COUNT,
}
