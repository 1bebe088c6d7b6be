using System.Text;

namespace Game.Tests;

/// <summary>The whole way from the first frame to the menu, with the game's own content.</summary>
public sealed class StartTests
{
    /// <summary>The content with one file replaced or, without a text, taken away.</summary>
    private sealed class Changed(string changed, string? text) : ContentSource
    {
        public override IEnumerable<string> List(string folder) => TestHost.Content.List(folder).Where(path => text is not null || path != changed);
        public override byte[]? Read(string path) => path != changed ? TestHost.Content.Read(path) : text is null ? null : Encoding.UTF8.GetBytes(text);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(20)]
    public void The_program_starts_and_stands_in_the_menu(int failures)
    {
        using TestHost host = new(new Changed("resources/RUdeza/Features.asset",
            $$"""{ "type": "FeatureOnOff", "RandomlyFailResourceLoadPercentage": {{failures}} }"""), typeof(ResLoad).Assembly);
        Scenes.Load("Start");
        host.Until(() => MainMenuCamera.instance != null && LoadingBase.instance == null, 30);
        Assert.False(host.QuitRequested);
        Assert.Equal(("Korvel", 1), (LocalizationTable.Get(TextId.character_Zuvovo), LocalizationTable.instance!.loadedLang));
        Assert.Equal("English", SettingsBase.GetSettingDevice(DeviceSettingKey.Lang));
    }

    [Theory]
    [InlineData("resources/RUdeza/Features.asset")]
    [InlineData("scenes/init.scene")]
    [InlineData("scenes/Menu.scene")]
    public void What_it_cannot_do_without_ends_the_program_with_a_reason(string missing)
    {
        using TestHost host = new(new Changed(missing, null), typeof(ResLoad).Assembly);
        Scenes.Load("Start");
        host.Until(() => host.QuitRequested, 30);
        Assert.Equal(1, host.ExitCode);
    }
}
