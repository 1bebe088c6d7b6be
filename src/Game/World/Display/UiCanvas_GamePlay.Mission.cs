/*
 * Shows the progress of the current mission on the running display. SetupMissionBar comes first:
 * it stores the mission type, activates the matching holder and writes the starting values. After
 * that UpdateBarFill takes the state of an energy and passes it to the bar or text that belongs to
 * that energy type. Stunts take a longer way: UpdateStuntPointsValueAndUi reads their count from
 * the run statistics, hands the share of the target to the energy controller and only then
 * redraws.
 */
namespace Game;

// The progress of the mission: each kind has a sign of its own.
public sealed partial class UiCanvas_GamePlay
{
    private const float RunBarWidth = 297, RunBarHeight = 38;
    /// <summary>Seconds that the arrow takes along the whole bar.</summary>
    private const float ArrowTime = 5;

    public UiRect MissionRunBar = null!;
    public UiRect RunBar = null!;
    public UiRect MaskBar = null!;
    /// <summary>Travels along the part that is filled.</summary>
    public UiRect Arrow = null!;
    /// <summary>Stands at the end of the part that is filled.</summary>
    public UiRect MissionRunIndicator = null!;

    public UiRect MissionRadialFillHolder = null!;
    public Image MissionRefillTimedBar = null!;
    public Image MissionRefillTimedBarIcon = null!;
    public UiText MissionRefillTimeLeftText = null!;

    public UiRect MissionCollectBarHolder = null!;
    public Image MissionCollectBarImage = null!;
    public Image MissionCollectTargetIcon = null!;
    public UiText MissionCollectTargetText = null!;

    public UiRect MissionStuntPointsHolder = null!;
    public UiText MissionStuntPointsTargetText = null!;

    /// <summary>
    /// Stays at its default until SetupMissionBar runs; UpdateTargetText reads it to decide whether
    /// the bar moves along with the text.
    /// </summary>
    public MissionType MyMissionType { get; private set; }

    /// <summary>
    /// Looked up anew at each read, so two reads in one method can differ if the mission advances
    /// in between.
    /// </summary>
    private static int MissionTarget => DataHandler.instance!.GetMissionTargetValue(RunValues.CurrentMissionIndex);

    /// <summary>
    /// Each case activates its own holder and none hides the others, so a second call with another
    /// type would leave both signs visible.
    /// </summary>
    public void SetupMissionBar(MissionType type, Sprite? icon)
    {
        MyMissionType = type;
        switch (type)
        {
            // Without a mission there is only a counter, with no target beside it.
            case MissionType.None:
                MissionCollectBarHolder.Node.Active = true;
                ShowIcon(MissionCollectTargetIcon, icon);
                MissionCollectTargetText.Text = "0";
                break;
            case MissionType.Run: MissionRunBar.Node.Active = true; break;
            case MissionType.Refill_Timed:
                MissionRadialFillHolder.Node.Active = true;
                BarFill.Setup(MissionRefillTimedBar, 1);
                ShowIcon(MissionRefillTimedBarIcon, icon);
                // The zeros make UpdateBarFill read the energy's own values, which replace the
                // full bar set up above.
                UpdateBarFill(EnergyType.Mission_Refill_Timed, current: 0, max: 0);
                UpdateRefillTimeLeftText(MissionTarget);
                break;
            case MissionType.Collect:
                // The holder has to be active before UpdateTargetText, which writes nothing while
                // its text is hidden.
                MissionCollectBarHolder.Node.Active = true;
                ShowIcon(MissionCollectTargetIcon, icon);
                UpdateTargetText(0, MissionTarget);
                break;
            case MissionType.Collect_Letters: SetupLetters(); break;
            case MissionType.Grind:
                MissionCollectBarHolder.Node.Active = true;
                BarFill.Setup(MissionCollectBarImage, part: 0);
                ShowIcon(MissionCollectTargetIcon, icon);
                // Grinding starts from the progress held at the start of the run, not from 0, so
                // the bar may be partly filled at once.
                UpdateTargetText(RunValues.GrindProgressAtStart, MissionTarget);
                break;
            case MissionType.Get_StuntPoints:
                MissionStuntPointsHolder.Node.Active = true;
                UpdateStuntPointsText(0, MissionTarget);
                break;
        }
    }

    /// <summary>Shows how far an energy has come. A value of 0 stands for the energy's own.</summary>
    public void UpdateBarFill(EnergyType type, float current, float max)
    {
        // A call that reaches the panel when it is gone or disabled is dropped.
        if (this == null || !Enabled) return;
        EnergyController energies = LevelController.instance!.energyController;
        Energy shown = energies.GetEnergy(type);
        if (current == 0) current = energies.GetRuntimeEnergy(type).curValueFloat;
        if (max == 0) max = shown.energyFillAmountMax;
        // If the energy has no maximum either, the share is 0 instead of a division by zero.
        float fill = shown.GetFillAmount(max == 0 ? 0 : current / max);
        switch (type)
        {
            case EnergyType.Power:
                UIController.instance.Live()?.UpdatePowerCountText(energies.GetRuntimeEnergy(type).curValueInt);
                break;
            case EnergyType.Mission_Run: FillRunBar(fill * RunBarWidth); break;
            case EnergyType.Mission_Refill_Timed: BarFill.Set(MissionRefillTimedBar, fill); break;
            // The casts cut off fractions, so 12.9 collected shows as 12.
            case EnergyType.Mission_Collect: UpdateTargetText((int)current, (int)max); break;
            case EnergyType.Mission_Get_StuntPoints: UpdateStuntPointsText((int)current, (int)max); break;
        }
    }

    /// <summary>
    /// Only grinding has a bar here: 30 of 120 fills 0.25. A target of 0 leaves the bar alone, as
    /// there is nothing to divide by.
    /// </summary>
    public void UpdateTargetText(int collected, int target)
    {
        if (!MissionCollectTargetText.Node.ActiveInTree) return;
        MissionCollectTargetText.Text = NumberText.Of(collected, target);
        if (MyMissionType == MissionType.Grind && target > 0) BarFill.Set(MissionCollectBarImage, (float)collected / target);
    }

    public void UpdateStuntPointsText(int done, int target) => MissionStuntPointsTargetText.Text = NumberText.Of(done, target);

    /// <summary>Counts the stunts of the run for its mission.</summary>
    public void UpdateStuntPointsValueAndUi(bool updateUi)
    {
        int done = GameStateFlags.GetRunStatistic(StatId.StuntsPerformed), target = MissionTarget;
        // Without a target there is nothing to win or to lose.
        if (target < 1) return;
        // The energy takes a share and not a count: 3 stunts of 12 give 0.25. This call can change
        // the target, so the local value must not be reused for the display.
        LevelController.instance!.energyController.AdjustEnergy(EnergyType.Mission_Get_StuntPoints, (float)done / target);
        // Once a star is reached, the next target holds.
        if (updateUi) UpdateBarFill(EnergyType.Mission_Get_StuntPoints, done, MissionTarget);
    }

    public void UpdateRefillTimeLeftText(int secondsLeft) =>
        MissionRefillTimeLeftText.Text = ByteOrderUtil.IntToText(secondsLeft) + LocalizationTable.Get(TextId.txt_seconds_short);

    /// <summary>
    /// Expects a width in the bar's own units: a fill of 0.5 arrives as 148.5.
    /// </summary>
    private void FillRunBar(float width)
    {
        // The last step can lead beyond the target.
        width = MathF.Min(width, RunBarWidth);
        RunBar.Size = MaskBar.Size = new Vector2(width, RunBarHeight);
        // The arrow gains 297 / 5 = 59.4 units a second, provided that this runs once in each
        // frame. Past the filled part it starts again at 0, so it turns back sooner on a short
        // bar.
        float arrow = Arrow.AnchoredPosition.X + Time.Delta * RunBarWidth / ArrowTime;
        Arrow.AnchoredPosition = new Vector2(arrow > width ? 0 : arrow, 0);
        MissionRunIndicator.AnchoredPosition = new Vector2(width, 0);
    }

    /// <summary>
    /// Without a new icon the image keeps its present sprite, and it is hidden only if it has none
    /// at all.
    /// </summary>
    private static void ShowIcon(Image image, Sprite? icon)
    {
        if (icon != null) image.Sprite = icon;
        image.Node.Active = image.Sprite != null;
    }
}
