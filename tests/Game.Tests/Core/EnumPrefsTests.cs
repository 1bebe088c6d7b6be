/*
 * Checks that DebugWindow.save and Preferences share their values, with the enum member's name as
 * the key.
 */
namespace Game.Tests;

public sealed class EnumPrefsTests
{
    [Fact]
    public void Values_lie_under_the_names_of_the_keys()
    {
        using TestHost host = new();
        // Nothing is stored yet, so the caller's default comes back.
        Assert.Equal(7, DebugWindow.save.GetInt(DebugPrefKey.SlowDiskSimulation_Int, 7));

        Preferences.Set("SlowDiskSimulation_Int", 500);
        DebugWindow.save.SetBool(DebugPrefKey.AsyncLoadPaused_Bool, true);
        Assert.Equal(500, DebugWindow.save.GetInt(DebugPrefKey.SlowDiskSimulation_Int));
        // A bool is stored as the int 1.
        Assert.Equal(1, Preferences.GetInt("AsyncLoadPaused_Bool"));

        DebugWindow.save.DeleteAll();
        Assert.False(DebugWindow.save.GetBool(DebugPrefKey.AsyncLoadPaused_Bool));
    }
}
