namespace Game;

public sealed partial class TutorialSystem
{
    /// <summary>How far ahead the next letter is looked for, and in which steps: no block is shorter.</summary>
    private const int LetterRange = 500, LetterStep = 5;

    public RoutineHandle collectableInfoHandle { get; set; }

    public void ShowCollectableInfoDelay(float delay, TutorialType type)
    {
        Routines.Shared.Kill(collectableInfoHandle);
        collectableInfoHandle = Routines.Shared.Run(CollectableInfoRoutine(delay, type));
    }

    /// <summary>Explains what the mission collects, and ends once the first of it is taken up.</summary>
    internal IEnumerator<Wait> CollectableInfoRoutine(float delay, TutorialType tutorialType)
    {
        // The picture is still black while the player comes down from the sky.
        while (!LevelController.instance!.InitializeDone) yield return Wait.NextFrame;
        // The first hit may be explained just now.
        for (float elapsed = 0; elapsed < delay || Panels.isPanelActiveOrLoading(PanelId.UiCanvas_Tutorial); elapsed += Time.Delta)
            yield return Wait.NextFrame;
        ShowCollectableInfo(tutorialType);
        if (tutorialType == TutorialType.CollectLetter)
        {
            string letter = FindNextLetter().ToString();
            while (Panels.ongoingPanelLoad == PanelId.UiCanvas_Tutorial) yield return Wait.NextFrame;
            tutorialCanvas = Panels.GetInstance<UiCanvas_Tutorial>();
            tutorialCanvas.Live()?.ShowLetterInfo(letter);
        }
        // Who still reads needs this system to let the time run again.
        while (waitForTutorialPanel || Main.instance!.RuntimeStatisticsValues.GetMissionProgress(-1, previous: false) < 1)
            yield return Wait.NextFrame;
        collectableInfoHandle = default;
        Done();
    }

    /// <summary>The last letter of the first block ahead that has any.</summary>
    private char FindNextLetter()
    {
        LevelController level = LevelController.instance!;
        float start = level.MainCharacterController.MyTransform.Position.Z;
        Block? searched = null;
        for (int offset = 0; offset < LetterRange; offset += LetterStep)
        {
            Block? block = level.GetBlockFromPositionZ(start + offset, alternativeRoutes: false);
            if (block == null || block == searched) continue;
            searched = block;
            LaneObject? found = Array.FindLast(block.MyLaneObjects, static placed =>
                placed != null && placed.ObjectType == LaneObjectType.Collectable_Letter);
            if (found.Live()?.Node.Get<Collectable>().Live() is not { } collectable) continue;
            GameLog.Write(this, GameLogLevel.DLevel2, $"Letter found: {collectable.letter}");
            return collectable.letter;
        }
        return 'I';
    }
}
