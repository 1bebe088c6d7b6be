namespace Game;

/// <summary>
/// Shows the player what happens to his progress, on the screens that are open. His data knows no screen but through this class,
/// whose parts in Screens do it.
/// </summary>
public static partial class ProgressScreens
{
    /// <summary>Everything may have changed at once.</summary>
    public static partial void ShowAll();

    public static partial void ShowAmount(GlobalType currency);

    public static partial void TellOutOfEnergy(bool noFreeRun);

    public static partial void TellOutOfCoins();

    public static partial void TellNoVideo();

    /// <summary>Whether a video may pay for the stunt that the player has just asked for. The next answer is no.</summary>
    public static partial bool TakeVideoForStunt();

    public static partial void ShowStuntUpgraded();

    /// <summary>Halts a run that nobody sees any more.</summary>
    public static partial void PauseRun();

    public static partial void ShowLoginReward(Structs.Value reward, Structs.Value[] chestContents);

    /// <summary>Opens the chest before the player's eyes.</summary>
    public static partial void ShowMissionChest(GlobalType chest, Structs.Value[] contents);

    /// <summary>What the journal shows for a claim; a chest with what was in it.</summary>
    public static partial void ShowClaimed(GlobalType chest, params ReadOnlySpan<Structs.Value> rewards);

    /// <summary>The home screen tells of the character when it opens next.</summary>
    public static partial void AnnounceCharacter(CharacterType character);

    /// <summary>Shown during a run. A completed mission also shows what it brings.</summary>
    public static partial void ShowDailyProgress(SpriteId icon, int progress, int target, int? completedMission);

    public static partial void ShowOfferTaken();

    /// <summary>Shown where it was bought.</summary>
    public static partial void ShowPurchase(Structs.Value[] items, Structs.Value[]? chestContents, bool restored);

    /// <summary>The server speaks with newer versions only.</summary>
    public static partial void TellUpdate(bool forced);
}
