/*
 * Rebuilds the whole list on each update: old rows go, slots are renewed, and then a row is copied
 * from the template for each slot. A slot shows its mission, or the time until a new one if the
 * mission was skipped. SkipDailyMission changes the stored slot and runs the same update. When the
 * last mission is found completed, the update also claims the day's chest and opens the way to the
 * chests.
 */
namespace Game;

/// <summary>What the day asks for: an easy, a medium and a hard mission. All of them together bring a chest.</summary>
public sealed class UiCanvas_DailyMissions : GUIPanel
{
    private const int DaySeconds = 86400;

    public DailyMissionTemplate DailyMissionTemplate = null!;
    public UiRect DailyMissionsLayout = null!;
    public UiText NewChallengesText = null!;
    /// <summary>Seen when all missions are done. Then the listener below leads to the chests.</summary>
    public Image ChallengesDoneMarkImage = null!;
    public InputListener OpenChestsPanelInputListener = null!;

    private static DataHandler Data => DataHandler.instance!;
    private static DailyMissionsAsset Missions => ResLoad.instance!.dailyMissionsAsset;

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => updateUI(PanelUpdateKind.Everything);

    public override void updateUI(PanelUpdateKind kind)
    {
        Tools.destroyChildren(DailyMissionsLayout.Node);
        int count = Missions.CurrentDailyMissions.Length, completed = 0;
        if (count == 0) Log.Warn("There are no places for daily missions.");
        // All slots are renewed before any is read: a new mission must not be like those beside it.
        for (int slot = 0; slot < count; slot++) Missions.RefreshSlot(slot);
        for (int slot = 0; slot < count; slot++)
        {
            AddRow(slot);
            if (Data.IsCurrentDailyMissionCompleted(slot)) completed++;
        }
        // The start of today plus a day, less the present time: 30000 seconds into the day, 56400
        // are left. The text is written only by an update and does not tick by itself.
        int left = Tools.getSecondsSinceEpochFromOnlyFullDays() + DaySeconds - Tools.getSecondsSinceEpochNow();
        NewChallengesText.Text = LocalizationTable.Get(TextId.txt_new_challenges_in) + "\n"
            + Tools.returnTimeInHoursMinutesSecondsFormat(left);

        // Without the test for count, an empty list would pass as done, since 0 equals 0.
        bool allDone = count > 0 && completed == count;
        ChallengesDoneMarkImage.Node.Active = OpenChestsPanelInputListener.Enabled = allDone;
        // Runs on each update while all missions are done, so whether there is still something to
        // claim is left to Data.
        if (allDone) Data.TryClaimDailyMissions();
    }

    public void SkipDailyMission(int slot)
    {
        Data.SkipDailyMission(slot);
        updateUI(PanelUpdateKind.Everything);
    }

    private void AddRow(int slot)
    {
        DailyMissionTemplate row = DailyMissionTemplate.Node.Copy(DailyMissionsLayout.Node).Get<DailyMissionTemplate>()!;
        UiRect[] difficulties = [row.EasyIndicatorArrow, row.MediumIndicatorArrow, row.HardIndicatorArrow];
        // There are arrows for three slots only; a further one gets a row without an arrow.
        if (slot < difficulties.Length) difficulties[slot].Node.Active = true;
        int progress = Data.GetCurrentDailyMissionProgress(slot), target = Data.GetCurrentDailyMissionTarget(slot);
        bool isDone = Data.IsCurrentDailyMissionCompleted(slot);
        // A completed mission is shown as such even if its slot is not active. Only a slot that is
        // neither shows the waiting time.
        if (isDone || Missions.IsSlotActive(slot))
        {
            row.MissionIcon.Sprite = Missions.GetSlotIconSprite(slot);
            row.MissionDescriptionText.Text = Missions.GetSlotDescription(slot);
            row.MissionProgressText.Text = NumberText.Of(progress, target);
            row.MissionDoneImage.Node.Active = isDone;
            // Each copy gets its own slot number, as text, so that a click on its cross can be
            // told from those on the other rows.
            row.CancelMissionImage.Node.Get<InputListener>()!.SetArg1(ByteOrderUtil.IntToText(slot));
            row.CancelMissionImage.Node.Active = !isDone;
        }
        else
        {
            // The bar must be empty while the slot waits, whatever progress is stored for it.
            progress = 0;
            row.MissionIcon.Sprite = ResLoad.GetImage(SpriteId.Icon_QuestionMarks_Yellow);
            row.MissionDescriptionText.Text = LocalizationTable.Get(TextId.txt_new_challenge_in);
            int left = Math.Max(Missions.GetSkipCooldownRemaining(slot), 0);
            row.MissionProgressText.Text = Tools.returnTimeInHoursMinutesSecondsFormat(left);
        }
        // The cast comes before the division: 3 of 4 gives 0.75, where whole numbers would give 0.
        // A target of 0 leaves the bar empty.
        BarFill.Setup(row.MissionProgressFillImage, target > 0 ? (float)progress / target : 0);
        row.Node.Active = true;
    }
}
