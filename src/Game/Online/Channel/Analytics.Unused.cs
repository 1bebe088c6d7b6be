// Nothing in the game calls these yet.
using System.Text;

namespace Game;

public sealed partial class Analytics
{
    /// <summary>Names the user of the reports. Another user begins with an empty trail.</summary>
    public void Init(long userId, string pluginUserId)
    {
        // Zero stands for no user, so it is refused and cannot silence the reports again. The same
        // id returns early as well, which keeps the trail but also ignores a changed pluginUserId:
        // after (5, "a"), a call with (5, "b") leaves "a" in place.
        if (userId == 0 || userId == userIdInitialized) return;
        (userIdInitialized, this.pluginUserId) = (userId, pluginUserId);
        ClearRunValues();
    }

    public void InitCrossPromo(long userId, string ignored)
    {
        // The id is kept only once Init has named a user. A call made earlier is dropped, not
        // remembered, so Init has to come first.
        if (!IsSilent && userId != 0) userIdInitializedCrossPromo = userId;
    }

    public void OnEveryEvent()
    {
        if (IsSilent) return;
        // The state is read before switching off, so that a backend that was off ends up off
        // again. With the plain AnalyticsBackend all three calls do nothing.
        bool wasEnabled = backend.IsEnabled();
        backend.SetEnabled(false);
        backend.SetEnabled(wasEnabled);
    }

    /// <summary>
    /// These three go straight to the backend, without a look at IsSilent or consent. The base
    /// class answers false and an empty id; a derived service gives real answers.
    /// </summary>
    public bool FlushCachedEvent() => backend.FlushCachedEvents();
    public string GetDeviceId() => backend.GetDeviceId();
    public void ConsentStatusChanged() => backend.UpdateConsent();

    /// <summary>
    /// The four setters do not wait for Init; only the backend's check of consent can stop them.
    /// The property is sent under its enum member's name, so renaming a member changes what is
    /// reported.
    /// </summary>
    public void SetUserPropertyString(UserProperty property, string value) => backend.SetUserProperty(property.ToString(), value);
    public void SetUserPropertyInt(UserProperty property, int value) => backend.SetUserProperty(property.ToString(), value);
    public void SetUserPropertyFloat(UserProperty property, float value) => backend.SetUserProperty(property.ToString(), value);
    public void SetUserPropertyBool(UserProperty property, bool value) => backend.SetUserProperty(property.ToString(), value);

    public void SiteTaken(Site site)
    {
        // Only the newest entry is compared: after A, another A is skipped, but A, B, A hands on
        // all three. An empty list does not match the pattern, so the first site goes through.
        if (SitesEncountered is not [.., var last] || last != site) AddSite(site, SitesEncountered, SitesEncounteredString);
    }

    /// <summary>
    /// Unlike SiteTaken, this does not look for repeats: the same site missed twice in a row is
    /// handed on twice.
    /// </summary>
    public void SiteMissed(Site site) => AddSite(site, SitesMissedList, SitesMissedString);

    /// <summary>Adds the mission that the run is about, for a service's own reports.</summary>
    public static void AddMissionParameters(Dictionary<string, object> parameters)
    {
        // Main.instance has to exist by now, since the ! only quiets the compiler. The caller's
        // dictionary is changed in place, and values already under these two keys are replaced.
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        // The index is shifted by one for the report: index 0 goes out as mission 1.
        parameters["mission_id"] = run.CurrentMissionIndex + 1;
        parameters["mission_type"] = run.CurrentMissionType.ToString();
    }

    /// <summary>
    /// Sent directly and not through Report, so it does not need a user, though it still needs
    /// consent.
    /// </summary>
    public void FirstInit() =>
        backend.LogEvent("LAUNCH_FIRST_TIME", new() { ["install_mode"] = "Unknown", ["installer_name"] = "" });

    /// <summary>
    /// Without a notification "push" is an empty text and not "None". The launch count is read from
    /// the save at the moment of the call.
    /// </summary>
    public void StartSession() => Report("LAUNCH_SESSION_STARTED", new()
    {
        ["push"] = NotificationId == LocalNotificationKind.None ? "" : NotificationId.ToString(),
        ["launch_count"] = MainBase.UserDataInstance.getInt(SaveItemId.LaunchCount),
        ["hour"] = Time.LocalDate.Hour,
    });

    /// <summary>
    /// The caller measures the time and the games; the login rewards are the number in the save at
    /// this moment, not a count for this session.
    /// </summary>
    public void CloseSession(int sessionTime, int gamesPlayed) => Report("LAUNCH_SESSION_COMPLETED", new()
    {
        ["session_time"] = sessionTime, ["games_played"] = gamesPlayed,
        ["login_rewards"] = MainBase.UserDataInstance.getInt(SaveItemId.LoginRewardsClaimed),
    });

    /// <summary>
    /// Both flags go out as 1 or 0 through Bit. The last two arguments are accepted but not
    /// reported.
    /// </summary>
    public void ConnectedToServer(int elapsed, bool registered, bool configLoaded, bool ignored1, bool ignored2) =>
        Report("SERVER_CONNECTION_OK", new()
        {
            ["elapsed"] = elapsed, ["registered"] = Bit(registered), ["config_loaded"] = Bit(configLoaded),
        });

    public void ErrorMessage(int problemId, string message, string stackTrace, List<string> keys, List<object> values)
    {
        Dictionary<string, object> parameters = new()
        {
            ["problem_id"] = problemId, ["message"] = message, ["stacktrace"] = stackTrace,
        };
        // Zip stops at the shorter list, so three keys with two values give two entries. The
        // prefix keeps a key such as "message" from replacing the fixed one above, and of two
        // equal keys the later value stays.
        foreach ((string key, object value) in keys.Zip(values)) parameters["metadata_" + key] = value;
        // Goes past Report, so that errors from before Init can be sent too.
        backend.LogEvent("DIAGNOSTICS_ERROR_MESSAGE", parameters);
    }

    public void TutorialStepDone(int stage, int step) =>
        Report("TUTORIAL_STEP_COMPLETED", new() { ["stage"] = stage, ["step"] = step });

    public void MissionCompleted(int missionId, int attempts, MissionType type) => Report("MISSIONS_MISSION_COMPLETED", new()
    {
        ["mission_id"] = missionId, ["mission_attempts"] = attempts, ["mission_type"] = type.ToString(),
    });

    public void ChestGained(GlobalType chest, ChestGainReason reason) =>
        Report("CHEST_NEW_GAINED", new() { ["type"] = chest.ToString(), ["reason"] = reason.ToString() });

    /// <summary>
    /// Gain, use and lack differ only in the event's name; ReportValue gives them the same two
    /// fields, and the amount is sent as it comes, without a sign for spending.
    /// </summary>
    public void CurrencyGained(int value, CurrencyGainReason reason) => ReportValue("CURRENCY_SOFT_GAINED", value, reason.ToString());
    public void CurrencyUsed(int value, CurrencySpendReason reason) => ReportValue("CURRENCY_SOFT_SPENT", value, reason.ToString());
    public void CurrencyLack(int value, CurrencySpendReason reason) => ReportValue("CURRENCY_SOFT_LACK", value, reason.ToString());

    /// <summary>
    /// The energy reason wins whenever it is set. Only with none does the currency reason take its
    /// place, so one "reason" field serves both cases.
    /// </summary>
    public void EnergyRestored(int value, EnergyGainReason energyReason, CurrencyGainReason currencyReason) =>
        ReportValue("ENERGY_ENERGY_RESTORED", value,
            energyReason != EnergyGainReason.none ? energyReason.ToString() : currencyReason.ToString());

    public void OutOfEnergy() => Report("ENERGY_ENERGY_LACK", []);

    /// <summary>
    /// The reward flag is sent as a bool here, not as the 1 or 0 that ConnectedToServer sends.
    /// </summary>
    public void AdWatched(AdPlacement placement, AdKind kind, bool rewardGiven) => Report("ADS_AD_WATCHED", new()
    {
        ["reason"] = placement.ToString(), ["type"] = kind.ToString(), ["reward_given"] = rewardGiven,
    });

    public void AdFailed(AdPlacement placement, AdKind kind, int errorCode, string errorMessage) => Report("ADS_AD_FAILED", new()
    {
        ["reason"] = placement.ToString(), ["type"] = kind.ToString(), ["errorCode"] = errorCode, ["errorMsg"] = errorMessage,
    });

    public void CharacterUnlocked(CharacterType character, CharacterUnlockReason reason) =>
        Report("CHARACTERS_CHARACTER_UNLOCKED", new() { ["character_id"] = character.ToString(), ["reason"] = reason.ToString() });

    public void CharacterStuntUpgraded(string character, string stunt, int price, int level) => Report("CHARACTER_STUNT_UPGRADED", new()
    {
        ["character"] = character, ["stunt_id"] = stunt, ["price"] = price, ["stunt_lvl"] = level,
    });

    public void CharacterScreenShown(string character, int n, bool unlocked, int stuntsUnlocked, int hasSingleRunBonus)
    {
        // Only a call with n at 0 is reported; 1 or -1 ends here without a trace.
        if (n != 0) return;
        Report("CHARACTER_SCREEN_SHOWN", new()
        {
            ["character"] = character, ["unlocked"] = unlocked, ["stunts_unlocked"] = stuntsUnlocked,
            ["has_single_run_bonus"] = hasSingleRunBonus, ["ad_available"] = AdAvailable,
        });
    }

    public void PopupShown(string type) => backend.LogEvent("POPUP_POPUP_SHOWN", new() { ["type"] = type });

    public void PopupPressed(string type, string result, Dictionary<string, object>? parameters)
    {
        // A dictionary that is passed in is not copied: "type" and "result" are written into it
        // and replace entries of the same name. Null gets a new one.
        parameters ??= [];
        (parameters["type"], parameters["result"]) = (type, result);
        backend.LogEvent("POPUP_POPUP_PRESSED", parameters);
    }

    public void OutOfCoinsPopupPressed(string reason) => Report("OUTOFCOINS_POPUP_PRESSED", new() { ["reason"] = reason });

    public void RatemePopup(RatemeAction action)
    {
        // Opening counts as the popup being shown and carries no fields. Every other action is a
        // press, with the action's name as its result.
        if (action == RatemeAction.open) Report("RATEME_POPUP_SHOWN", []);
        else Report("RATEME_POPUP_PRESSED", new() { ["result"] = action.ToString() });
    }

    /// <summary>
    /// "afterload" is not passed in but follows from the placement: true for GameStart_Autom, false
    /// otherwise. The panel is named without its "UiCanvas_" prefix.
    /// </summary>
    public void OfferPopupPressed(string reason, string offerType, bool triggered, int buyAttempts, PanelId fromPanel,
        IAPPlacement placement) =>
        Report("OFFER_POPUP_PRESSED", new()
        {
            ["reason"] = reason, ["offer_type"] = offerType, ["triggered"] = triggered, ["buy_attempt_count"] = buyAttempts,
            ["from"] = ShortName(fromPanel), ["placement"] = placement.ToString(),
            ["afterload"] = placement == IAPPlacement.GameStart_Autom,
        });

    private static int Bit(bool value) => value ? 1 : 0;

    private void ReportValue(string name, int value, string reason) => Report(name, new() { ["value"] = value, ["reason"] = reason });

    /// <summary>Sends what has to wait for a user.</summary>
    private void Report(string name, Dictionary<string, object> parameters)
    {
        // While no user is named the report is dropped, not queued, and Init does not bring it
        // back. After this gate LogEvent still asks for consent, so both are needed before
        // anything is sent.
        if (!IsSilent) backend.LogEvent(name, parameters);
    }

    // These have no effect: nothing is reported of them.

    public void CheckCrossPromoTrackingOptions() { }
    public void SetNotificationsEnabledProperty() { }
    public void SetUserPropertyIntUnused(UserProperty property, int value) { }
    public void ChestStarted(GlobalType chest) { }
    public void ChestOpened(GlobalType chest, ChestOpenReason reason) { }
    public void CharacterAbilityUpgraded(CharacterType character, GlobalType ability, int level) { }
    public void CharacterStuntShown(string character, bool unlocked, string stunt, int level) { }
}
