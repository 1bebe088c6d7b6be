namespace Game;

// The word of a mission that collects letters, and the stars of all missions.
public sealed partial class UiCanvas_GamePlay
{
    private static readonly Color Missing = Color.White.WithAlpha(66 / 255f);

    public UiRect MissionLettersHolder = null!;
    /// <summary>The box of a letter, which its first child holds.</summary>
    public UiRect LetterBoxTemplate = null!;
    /// <summary>The row of boxes, to which letters fly.</summary>
    public UiRect LetterBoxesLayout = null!;

    // One of each for every star, in their order.
    public UiRect[] EmptyStars = [];
    public UiRect[] FullStars = [];
    public ClipPlayer[] StarAnimations = [];

    private string missionLetters = "";
    private UiText[] letterTexts = [];

    private StarRow Stars => new(EmptyStars, FullStars, StarAnimations);

    public void SetupLetters()
    {
        missionLetters = EnergyController.CurrentWord;
        letterTexts = LetterBoxes.Show(missionLetters, LetterBoxesLayout, LetterBoxTemplate);
        foreach (UiText letter in letterTexts) letter.Color = Missing;
        MissionLettersHolder.Node.Active = true;
    }

    /// <summary>Shows the collected letters. The word has a blank for each one that is still missing.</summary>
    public void UpdateCollectedLetters(string collected)
    {
        if (collected.Length != missionLetters.Length || collected.Length != letterTexts.Length) return;
        for (int i = 0; i < collected.Length; i++)
            if (collected[i] == missionLetters[i]) letterTexts[i].Color = Color.White;
    }

    /// <summary>Shows the stars that have been reached: the last one lands with a movement.</summary>
    public void InitStar()
    {
        int reached = MissionsAsset.Find(RunValues.CurrentMissionIndex)?.completion ?? 0;
        Stars.Reach(reached);
        if (reached < 1 || reached > StarAnimations.Length) return;
        KeldaSdk.Instance.DoEventMultiple("MissionProgress", "level_num", DataHandler.instance!.SelectedMissionIndex,
            "completeprogress", reached);
    }

    public void MissionComplete() => Stars.Complete();
}
