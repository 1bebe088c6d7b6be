/*
 * Turns the timing of a stunt into a band, a score and a floating text. StuntStarted runs
 * JudgeStunt, which works out the score and puts a StuntQueueItem into the reward queue; when
 * ShowQueue reaches the item, ShowStunt writes the template and floats a copy of it, on which
 * CountScore counts up. The two coroutines meet only in the item: ShowStunt stores performedEffect
 * there and CountScore sets scoreShown, and JudgeStunt watches both to know what to stop and when.
 * Near misses use the same template and copying, but show their score at once.
 */
using System.Text;

namespace Game;

// How well a stunt was timed, what it scores, and how that is shown.
public sealed partial class UiCanvas_GamePlay
{
    /// <summary>Seconds that the effects of a stunt outlast its score.</summary>
    private const float EffectsAfterScore = 1;
    private const float TrailTime = 3;
    /// <summary>Keeps the place of digits that are still to come.</summary>
    private const string Invisible = "<color=#FFFFFF00>", Visible = "</color>";

    /// <summary>The template of a score: each is shown on a copy.</summary>
    public UiRect stuntView = null!;
    public UiRect stuntTextHolder = null!;
    public UiText stuntScoreText = null!;
    public UiText stuntNameText = null!;
    /// <summary>Shows the timing while the runner can still choose it.</summary>
    public UiRect stuntSlider = null!;
    public UiRect stuntSliderHandle = null!;
    /// <summary>How the timing of a stunt is judged, from the lowest value on.</summary>
    public StuntThreshold[] stuntThresholds = [];

    /// <summary>
    /// Handles of the JudgeStunt routines, several of which can overlap; OnCloseStarted kills them.
    /// </summary>
    private readonly List<RoutineHandle> stuntRoutines = [];

    /// <summary>The slider of a stunt rests at its final place until the runner clears this.</summary>
    public bool stuntViewFinalized { get; set; }

    /// <summary>Judges a stunt. A timing outside 0 to 1 stands for a stunt area without one.</summary>
    public void StuntStarted(float timing, StuntType stuntType, Stunt stunt)
    {
        // Drops finished handles, so the list does not grow with each stunt of a run.
        stuntRoutines.RemoveAll(static routine => !routine.IsRunning);
        stuntRoutines.Add(Routines.Shared.Run(JudgeStunt(timing, stuntType, stunt)));
    }

    public void UpdateStuntView(float timing)
    {
        if (stuntViewFinalized) return;
        stuntSlider.Node.Active = true;
        // The handle is placed from the middle of the slider: at a height of 200, timing 0 gives
        // −100, 0.5 gives 0 and 1 gives 100.
        float height = stuntSlider.Size.Y;
        stuntSliderHandle.AnchoredPosition =
            new Vector2(stuntSliderHandle.AnchoredPosition.X, height * Math.Clamp(timing, 0, 1) - height / 2);
    }

    public void UpdateStuntViewFinal(float timing, Stunt stunt)
    {
        // Must come before the flag is set, since UpdateStuntView does nothing once it is. For the
        // same reason a second final call does not move the handle until the flag is cleared.
        UpdateStuntView(timing);
        stuntViewFinalized = true;
    }

    /// <summary>
    /// Finds the last band whose value the timing has reached, so stuntThresholds must be sorted by
    /// rising value. With values 0, 0.5 and 0.9, a timing of 0.6 gives 1 and 0.9 gives 2. A
    /// negative timing gives 0, because the first value is never compared, and a timing above 1 is
    /// judged as 1.
    /// </summary>
    public int GetStuntIndex(float timing)
    {
        int index = 0;
        while (index + 1 < stuntThresholds.Length && stuntThresholds[index + 1].value <= MathF.Min(1, timing)) index++;
        return index;
    }

    /// <summary>
    /// Multiplies the full score of the character's stunt level by a factor that runs from
    /// scoreMultStart to scoreMultEnd within the band, and rounds up.
    /// </summary>
    public int GetStuntScore(float timing, StuntType stuntType)
    {
        timing = Math.Clamp(timing, 0, 1);
        int index = GetStuntIndex(timing);
        StuntThreshold band = stuntThresholds[index];
        // The last band ends at 1. In a band from 0.5 to 0.9 a timing of 0.7 gives a part of about
        // 0.5; with factors 1 to 2 and a full score of 101 that makes 151.5, so 152. A band
        // without width counts as fully passed.
        float end = index + 1 < stuntThresholds.Length ? stuntThresholds[index + 1].value : 1, span = end - band.value;
        float part = span > 0 ? Math.Clamp((timing - band.value) / span, 0, 1) : 1;
        DataHandler data = DataHandler.instance!;
        int level = data.GetCharacterStuntLevel(data.SelectedCharacter, stuntType);
        int full = ResLoad.instance!.characterInfoAsset.GetStuntScore(data.SelectedCharacter, stuntType, level);
        // A stunt that the character has not learnt brings nothing, and takes nothing either.
        return (int)MathF.Ceiling((band.scoreMultStart + (band.scoreMultEnd - band.scoreMultStart) * part) * Math.Max(full, 0));
    }

    private IEnumerator<Wait> JudgeStunt(float timing, StuntType stuntType, Stunt stunt)
    {
        // An invalid timing still gets a band, but only for its name, colour and effect type: it
        // brings no trail and no points.
        bool valid = timing is >= 0 and <= 1;
        StuntThreshold band = stuntThresholds[GetStuntIndex(timing)];
        LevelController level = LevelController.instance!;
        MainCharacterController player = level.MainCharacterController;
        BasicRunnerController runner = player.BasicRunner;
        EffectPlayer? trail = valid && band.trailEffectType != EffectId.None
            ? level.PlayEffect(band.trailEffectType, player.MyTransform.Position, player.MyTransform, laneObject: null,
            TrailTime, keepOffset: false) : null;
        if (valid && player.trackStuntLaneMisses) player.stuntLaneMissed = false;
        StuntQueueItem item = new(valid)
        {
            nameId = valid ? stunt.StuntName : (TextId)band.textId, nameTextColor = band.textColor,
            performedEffectType = band.performedEffectType, waitBeforeScore = Configs.gameplayUiSettings.delayBeforeStuntScoreAppear,
        };
        if (valid)
        {
            // maxScore is what a timing of 1 would bring; CountScore measures its duration by it.
            // The points enter the statistic at once, however long the notice has to wait in the
            // queue.
            item.score = GetStuntScore(timing, stuntType);
            item.maxScore = GetStuntScore(1, stuntType);
            GameStateFlags.AddRunStatistic(StatId.StuntScoreGained, item.score);
        }
        ShowRewardQueueItem(item);
        yield return Wait.Seconds(item.waitBeforeScore);
        // Until now the slider has shown where the timing came to rest.
        stuntSlider.Node.Active = false;

        // A failure that the queue has left out is never shown.
        for (float left = EffectsAfterScore; left > 0 && (item.scoreShown || rewardQueue.Contains(item));)
        {
            // The remaining second runs only once the score is fully shown; before that the loop
            // waits as long as the item is in the queue. If the queue is cleared first, the loop
            // ends.
            yield return Wait.NextFrame;
            if (item.scoreShown) left -= Time.Delta;
            // Effects end early when the runner is back on the ground. It is asked again each
            // frame because ShowStunt may start performedEffect later than that.
            if (!runner.StuntInProgress && !runner.JumpInProgress && !runner.DropInProgress) StopEffects();
        }
        StopEffects();

        // Forgets both effects after stopping them, so the repeated calls act on each effect just
        // once.
        void StopEffects()
        {
            if (trail.Live() is { Node.Active: true }) trail!.Stop();
            if (item.performedEffect.Live() is { Node.Active: true } performed) performed.Stop();
            trail = item.performedEffect = null;
        }
    }

    private Node ShowNearMiss(NearMissQueueItem item)
    {
        // The holder must be active before FloatCopy, as the copy takes over the state of the
        // template.
        stuntTextHolder.Node.Active = true;
        stuntScoreText.Text = item.scoreText;
        ShowName(TextId.txt_near_miss, item.nameTextColor, !Configs.IsFlagEnabled(GeneralConfigFlags.HideNearMissText));
        UIController.instance.Live()?.Tween_FlipTopLeftResource(TopLeftResource.Stunts);
        return FloatCopy();
    }

    private Node ShowStunt(StuntQueueItem item)
    {
        ShowName(item.nameId, item.nameTextColor, item.validTiming || Configs.IsFlagEnabled(GeneralConfigFlags.ShowStuntFailText));
        // The effect starts when the notice appears, not when the stunt is judged, and only for a
        // stunt that scored.
        if (item.score > 0 && item.performedEffectType != EffectId.None)
        {
            Node player = LevelController.instance!.MainCharacterController.MyTransform;
            item.performedEffect = LevelController.instance.PlayEffect(item.performedEffectType, player.Position, player, laneObject: null,
                minimumDuration: 0, keepOffset: false);
        }
        bool showsScore = item.validTiming || Configs.IsFlagEnabled(GeneralConfigFlags.ShowStuntFailScore);
        stuntTextHolder.Node.Active = showsScore;
        // Without a score there is nothing to wait for. If the name is hidden too, both times
        // become 0 and the queue moves on without a display time. The name must be asked here,
        // because FloatCopy switches it off.
        if (!showsScore)
        {
            item.waitBeforeScore = 0;
            if (!stuntNameText.Enabled) item.displayTime = item.minDisplayTime = 0;
        }
        return FloatCopy();
    }

    private void ShowName(TextId name, Color32 color, bool visible)
    {
        LocalizationUIElement words = stuntNameText.Node.Get<LocalizationUIElement>()!;
        words.id = name;
        words.refresh(force: true);
        stuntNameText.Color = color;
        stuntNameText.Enabled = visible;
    }

    /// <summary>Shows what has been written on a copy, which floats up while the next one can be written.</summary>
    private Node FloatCopy()
    {
        // Copy first, then switch off the texts of the template; the other way round the copy
        // would be blank. The flight leaves the copy in place at its end, and FadeOut destroys it.
        Node copy = stuntView.Node.Copy(stuntView.Node.Parent);
        FlyObjectToPosition(copy, UIController.instance!.UIResourceCanvas.FlyTarget_Currency, allowChangingParent: false,
            viewportPosition: false, Vector3.Zero, startPositionOffsetDuration: 0, FlightCurveType.NearMissAppearAndFloat,
            useDummyObject: false, destroyAtEnd: false);
        stuntTextHolder.Node.Active = false;
        stuntNameText.Enabled = false;
        return copy;
    }

    /// <summary>
    /// Finds the score text in a copy by the sibling positions in the template, so stuntTextHolder
    /// must lie directly below stuntView and stuntScoreText directly below the holder.
    /// </summary>
    private UiText ScoreOf(Node copy) =>
        copy.Child(stuntTextHolder.Node.SiblingIndex).Child(stuntScoreText.Node.SiblingIndex).Get<UiText>()!;

    /// <summary>Counts up to the score. The digits stand from the start where they will end.</summary>
    private IEnumerable<Wait> CountScore(StuntQueueItem item, UiText text)
    {
        string all = ByteOrderUtil.IntToText(item.score);
        text.Text = Invisible + all + Visible;
        // The delay counts towards shownTime, and so does the counting below.
        for (; shownTime < item.waitBeforeScore; shownTime += Time.Delta) yield return Wait.NextFrame;

        GameplayUiSettings settings = Configs.gameplayUiSettings;
        float duration = settings.stuntScoreScrollDuration;
        // Unless the duration is fixed, a smaller score counts for a shorter time: 50 out of 100
        // takes half of stuntScoreScrollDuration.
        if (!settings.fixedStuntScoreDuration && item.maxScore > 0) duration *= MathF.Min(1, (float)item.score / item.maxScore);
        StringBuilder written = MainBase.StringBuilder;
        for (float elapsed = 0; elapsed < duration && item.score > 0; elapsed += Time.Delta, shownTime += Time.Delta)
        {
            // For a score of 120, half the duration gives 60, written after one invisible 0 to
            // keep three digits. The first step shows 1, not 0. A score of 0 skips the loop.
            string now = ByteOrderUtil.IntToText(Math.Max(1, (int)MathF.Ceiling(elapsed / duration * item.score)));
            if (now.Length < all.Length) written.Append(Invisible).Append('0', all.Length - now.Length).Append(Visible);
            text.Text = TextUtil.TakeText(written.Append(now));
            yield return Wait.NextFrame;
        }
        // Sets the exact score, which the last step of the loop may have missed. Only then does
        // scoreShown let JudgeStunt count down the end of the effects.
        text.Text = all;
        item.scoreShown = true;
    }
}
