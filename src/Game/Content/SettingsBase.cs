namespace Varnel.Base;

/// <summary>What the framework needs to know of a game, and what follows when its save or its language changes.</summary>
public abstract partial class SettingsBase : Component
{
    public static SettingsBase? instance { get; private set; }

    public GeneralAssetsSettings generalAssetsSettings = null!;

    /// <summary>Moves a time by the hours by which development has moved the game's clock.</summary>
    public static void OffsetDateTime(ref DateTime dateTime) => dateTime = dateTime.AddSeconds(MainBase.AddedSeconds);

    // Nothing follows from these calls in this game.
    public void ConsentStatusChanged() { }
    public void GotInternetAccess(InternetAccessFlags newFlags, InternetAccessFlags allFlags) { }

    protected override void OnCreate() => instance = this;
}
