/*
 * Keeps the badges of the home screen up to date and points a hand at a button. OnFrame starts a
 * check at intervals, which goes through house, leaderboards, wheel and shop in this order, so an
 * earlier one gets the hand first. hintShown, shared with the house check, holds back further
 * hands until LeaderboardShown clears it.
 */
namespace Game;

// Badges on the buttons, and a hand that points at one of them.
public sealed partial class UiCanvas_Home
{
    private const float NotificationCheckInterval = 2;

    public Image CharacterNotificationImage = null!;
    public Image WheelOfFortuneNotificationImage = null!;
    public Image FreeRunNotificationImage = null!;
    public Image ChestsNotificationImage = null!;
    public Image CalendarNotificationImage = null!;
    public Image ShopNotificationIcon = null!;
    public Image LeaderboardsNotificationIcon = null!;
    public UiRect WoF_Hint_Positioner = null!;
    public UiRect ShopHintPositioner = null!;
    public UiRect LeaderboardsHintPositioner = null!;

    private float notificationCheckTimer;
    private Node? leaderboardHintInstance;
    /// <summary>A hand has pointed at a button: one is enough for a visit.</summary>
    private bool hintShown;

    public void CheckNotificationsAndHints(bool checkCharacterUpgrades)
    {
        CheckHouse();
        if (Data.IsStuntsAvailable && Data.Leaderboard_HaveChallengeEnded())
        {
            LeaderboardsNotificationIcon.Node.Active = true;
            ShowHint(LeaderboardsHintPositioner, SaveItemId.Hint_Leaderboard_Seen_Count, LeaderboardHintSet);
        }
        if (Data.GetCompletedMissionsCount() > 1)
        {
            Data.CheckFreeSpinTimer();
            WheelOfFortuneNotificationImage.Node.Active = Data.GetWheelOfFortuneSpinsLeft() > 0;
            CheckWheelHint();
        }
        CheckShop();
        // This can only light the badge. The regular check from OnFrame passes false and leaves it
        // as it is.
        if (checkCharacterUpgrades && Data.IsStuntsAvailable && Data.CanPayForStunt(Data.SelectedCharacter))
            CharacterNotificationImage.Node.Active = true;
        // Comes after the line above to overrule it: with 0 or 1 claimed missions the badge is
        // off.
        if (Data.GetClaimedMissionsCount() <= 1) CharacterNotificationImage.Node.Active = false;
        ChestsNotificationImage.Node.Active = Data.IsChestReady;
        // A new day can begin while the window is open.
        CalendarNotificationImage.Node.Active = Data.IsLoginRewardWaiting;
        FreeRunNotificationImage.Node.Active =
            Data.GetEnergyAmount() <= 0 && !Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled);
    }

    /// <summary>The leaderboards have been seen; there may be other news.</summary>
    public void CheckHints()
    {
        CheckWheelHint();
        CheckShop();
    }

    /// <summary>
    /// Receives the hand from ClickHint's callback, and keeps it so that LeaderboardShown can
    /// remove it. An earlier hand is destroyed first.
    /// </summary>
    public void LeaderboardHintSet(Node? hint)
    {
        if (hint == null) return;
        Tools.Destroy(leaderboardHintInstance);
        leaderboardHintInstance = hint;
    }

    public void LeaderboardShown()
    {
        LeaderboardsNotificationIcon.Node.Active = false;
        // Without a leaderboard hand hintShown must stay, as it may stand for the hand at another
        // button.
        if (leaderboardHintInstance == null) return;
        Tools.Destroy(leaderboardHintInstance);
        leaderboardHintInstance = null;
        hintShown = false;
    }

    protected override void OnFrame()
    {
        notificationCheckTimer += Time.Delta;
        if (notificationCheckTimer < NotificationCheckInterval) return;
        // Starts again from 0 and drops the surplus, so checks are at least two seconds apart, not
        // exactly two.
        notificationCheckTimer = 0;
        CheckNotificationsAndHints(false);
    }

    private void CheckWheelHint()
    {
        if (Data.GetWheelOfFortuneSpinsLeft() > 0) ShowHint(WoF_Hint_Positioner, SaveItemId.Hint_WoF_Seen_Count, onReady: null);
    }

    private void CheckShop()
    {
        // The saved value is a point in time. If it is 1000, then at 999 one second is left and
        // nothing happens; at 1000 the badge lights up.
        if (Data.userData.getInt(SaveItemId.Shop_FreeItemTimer) - MainBase.SecondsSinceEpochNow >= 1) return;
        ShopNotificationIcon.Node.Active = true;
        ShowHint(ShopHintPositioner, SaveItemId.Hint_Shop_Seen_Count, onReady: null);
    }

    /// <summary>Points a hand at a button, but not at a hidden one, where nobody would see it.</summary>
    private void ShowHint(UiRect place, SaveItemId seen, UiPrefabReadyCallback? onReady)
    {
        if (hintShown || !place.Node.ActiveInTree || Data.userData.getInt(seen) >= Configs.ShowHintsCount) return;
        // Set before the hand is ready, so that the next button in the same check doesn't get one
        // too.
        hintShown = true;
        ClickHint.Show(place.Node, Vector3.One, onReady);
    }
}
