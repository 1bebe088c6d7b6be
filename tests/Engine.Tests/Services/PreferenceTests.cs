/*
 * Checks that preferences survive a restart, a damaged or locked file, and a failed save. A start
 * is played by a new host on the same folder: leaving the host writes the values, and the next one
 * reads them. The using blocks must therefore end before the file is looked at or the next host
 * starts.
 */
namespace Engine.Tests.Services;

public sealed class PreferenceTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so no case sees the files of another.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    [Fact]
    public void Values_outlive_the_program_with_their_type()
    {
        using (Start())
        {
            Preferences.Set("whole", 1);
            Preferences.Set("part", 1f);
            // Plain JSON has no number for NaN, so it needs its own care on the way to the file
            // and back.
            Preferences.Set("odd", float.NaN);
            Preferences.Set("text", "1 „ü“");
            Preferences.Set("changed", 1);
            // The new type replaces the old value: GetInt below falls back to 7.
            Preferences.Set("changed", "now a text");
            Preferences.Set("gone", 1);
            Preferences.Delete("gone");
        }
        using TestHost host = Start();
        Assert.Equal((1, 1f, "1 „ü“"), (Preferences.GetInt("whole"), Preferences.GetFloat("part"), Preferences.GetText("text")));
        Assert.True(float.IsNaN(Preferences.GetFloat("odd")));
        // A value of another type counts as missing and gives the default; nothing is converted.
        Assert.Equal((7, 7f, "-"), (Preferences.GetInt("part", 7), Preferences.GetFloat("whole", 7), Preferences.GetText("whole", "-")));
        Assert.Equal((7, "now a text"), (Preferences.GetInt("changed", 7), Preferences.GetText("changed")));
        Assert.False(Preferences.Has("gone"));
        Preferences.DeleteAll();
        Assert.False(Preferences.Has("whole"));
    }

    /// <summary>
    /// The cases are a text cut short, a null in place of a table, a fraction among whole numbers,
    /// and a word among floats.
    /// </summary>
    [Theory]
    [InlineData("{ \"Ints\": { \"a\": ")]
    [InlineData("{ \"Ints\": null }")]
    [InlineData("{ \"Ints\": { \"a\": 1.5 } }")]
    [InlineData("{ \"Floats\": { \"a\": \"much\" } }")]
    public void A_damaged_file_is_set_aside_and_named(string text)
    {
        string file = Path.Combine(folder, "preferences.json");
        File.WriteAllText(file, text);
        using StringWriter log = new();
        using (new TestHost(new HostOptions { Content = new MemorySource(), DataFolder = folder, Log = log }))
        {
            Assert.Equal(3, Preferences.GetInt("a", 3));
            // Leaving the host writes this to a new file, while the damaged text lives on under
            // the other name.
            Preferences.Set("a", 5);
        }
        Assert.Contains(file, log.ToString());
        Assert.Equal(text, File.ReadAllText(file + ".damaged"));
        using (Start()) Assert.Equal(5, Preferences.GetInt("a"));
    }

    /// <summary>Another program holds it, and nothing can take the place of the old one either.</summary>
    [Fact]
    public void A_file_that_cannot_be_read_stops_no_start()
    {
        string file = Path.Combine(folder, "preferences.json");
        using (Start()) Preferences.Set("a", 5);
        // A folder under this name keeps the file from being set aside.
        Directory.CreateDirectory(file + ".damaged");
        using StringWriter log = new();
        // Opened before the host and closed after it, so the file stays locked for the host's
        // whole life.
        using (new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.None))
        using (new TestHost(new HostOptions { Content = new MemorySource(), DataFolder = folder, Log = log }))
            Assert.Equal(3, Preferences.GetInt("a", 3));
        Assert.Contains("stays " + file, log.ToString());
        // The 5 is still there, so the host that could not read the file did not write its empty
        // values over it.
        using (Start()) Assert.Equal(5, Preferences.GetInt("a"));
    }

    [Fact]
    public void What_could_not_be_saved_is_saved_the_next_time()
    {
        string file = Path.Combine(folder, "preferences.json");
        using (TestHost host = Start())
        {
            // A folder in the file's place makes the save fail.
            Directory.CreateDirectory(file);
            Preferences.Set("a", 5);
            Preferences.Save();
            // The failure is reported to the host as one error instead of being thrown out of
            // Save.
            Assert.Single(host.TakeErrors());
            Directory.Delete(file);
            // Nothing was set since, so the value must still count as unsaved after the failure.
            Preferences.Save();
        }
        using (Start()) Assert.Equal(5, Preferences.GetInt("a"));
    }

    /// <summary>
    /// Goes down recursively because tests leave files and a folder behind.
    /// </summary>
    public void Dispose() => Directory.Delete(folder, recursive: true);

    private TestHost Start() => new(new HostOptions { Content = new MemorySource(), DataFolder = folder });
}
