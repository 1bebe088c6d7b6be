namespace Game.Tests;

/// <summary>Makes the player one who has been here before: nobody asks him anything, and no first run begins by itself.</summary>
internal sealed class Regular : Component
{
    protected override void OnFrame()
    {
        if (Scenes.First<Loading>() == null) Node.Remove();
        else if (DataHandler.instance.Live() is { userData: var data } && data.getInt(SaveItemId.UserAge) == 0)
        {
            data.setInt(SaveItemId.UserAge, 30);
            data.setFlag(SaveFlagId.IntroComicSeen, true);
            Preferences.Set("NewGame", 1);
        }
    }
}
