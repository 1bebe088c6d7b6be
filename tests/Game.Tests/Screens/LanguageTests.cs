/*
 * Searches the visible texts for words that were not translated. The game is set to Russian, a
 * screen, a popup or a run is opened, and ForeignWords must find no two Latin letters in a row. It
 * looks through the texts of all scenes but counts only active ones, so each test first waits
 * until its panel is there and then lets some time pass for the texts to be filled in.
 */
using System.Text.RegularExpressions;
using static Game.Tests.MenuScreens;

namespace Game.Tests;

/// <summary>Russian shares no letter with the languages from which a word could be left over.</summary>
public sealed partial class LanguageTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the body of the constructor, so the host is up when the
    /// constructor asks for Settings and LocalizationTable.
    /// </summary>
    private readonly TestHost host = Start();

    public LanguageTests() => Settings.instance!.langIndexChanged(LocalizationTable.instance!.FindLanguage("Russian"));

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(PanelId.UiCanvas_Home)]
    [InlineData(PanelId.UiCanvas_MissionJournal)]
    [InlineData(PanelId.UiCanvas_CharacterSelect)]
    [InlineData(PanelId.UiCanvas_CharacterUpgrade)]
    [InlineData(PanelId.UiCanvas_LoginCalendar)]
    [InlineData(PanelId.UiCanvas_AvailableChests)]
    [InlineData(PanelId.UiCanvas_WheelOfFortune)]
    [InlineData(PanelId.UiCanvas_RateMe)]
    public void A_screen_speaks_the_players_language_alone(PanelId panel)
    {
        Player.userData.setInt(SaveItemId.Mission_Energy, 1);
        // The search covers whatever is visible, so other panels are closed first and a finding
        // belongs to the panel under test.
        Manager.CloseAllGUIPanels(PanelId.None, true);
        Manager.ShowGuiPanelAsync(panel);
        host.Until(() => Manager.isPanelActive(panel));
        host.Run(2);
        Assert.Empty(ForeignWords());
    }

    [Theory]
    [InlineData(PanelId.UiCanvas_MissionJournal)]
    [InlineData(PanelId.UiCanvas_CharacterSelect)]
    [InlineData(PanelId.UiCanvas_CharacterUpgrade)]
    [InlineData(PanelId.UiCanvas_DailyMissions)]
    [InlineData(PanelId.UiCanvas_AvailableChests)]
    [InlineData(PanelId.UiCanvas_Shop)]
    [InlineData(PanelId.UICanvas_SpecialOffer)]
    [InlineData(PanelId.UiCanvas_OfferView)]
    public void A_screen_below_the_settings_changes_its_language_with_them(PanelId panel)
    {
        // Remembered before the switch to language 1, which has to be one with Latin letters for
        // the check in the middle to find something.
        int russian = LocalizationTable.instance!.loadedLang;
        Settings.instance!.langIndexChanged(1);
        // The panel stays open while the language changes, so it has to renew its own texts. The
        // two offers need arguments that tell what they show.
        Manager.ShowGuiPanelAsync(panel, panel switch
        {
            PanelId.UICanvas_SpecialOffer => UICanvas_SpecialOffer.GetArgs(0, false, PanelId.UiCanvas_Home),
            PanelId.UiCanvas_OfferView => UiCanvas_OfferView.GetArgs(ResLoad.instance!.generalConfigsAsset.shop.SpecialOffers[0], false,
                PanelId.UiCanvas_Home),
            _ => null,
        });
        host.Until(() => Manager.isPanelActive(panel));
        host.Run(1);
        // Proves that the search sees the texts of this panel. Without it, an empty result at the
        // end could also come from a panel with no text.
        Assert.NotEmpty(ForeignWords());
        Settings.instance.langIndexChanged(russian);
        // Times are written once a second.
        host.Run(1.1f);
        Assert.Empty(ForeignWords());
    }

    [Theory]
    [InlineData(ID.Button_Unlock_Cape)]
    [InlineData(ID.Button_ShowFreeMysteryChestPopup)]
    public void So_does_what_a_popup_tells(ID button)
    {
        EventHandler.instance!.DefaultBehaviour(button, "");
        host.Until(() => Addon != null);
        host.Run(1);
        Assert.Empty(ForeignWords());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(7)]
    public void So_does_a_run(int mission)
    {
        Player.SelectedMissionIndex = mission;
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, ByteOrderUtil.IntToText((int)PlayMode.mission));
        // While the panel is missing the left side is null, and null > 0 is false, so the waiting
        // goes on until the mission has been filled in.
        host.Until(() => Manager.GetInstance<UiCanvas_MissionTargetInfo>().Live()?.MissionInfoHolder.Node.ChildCount > 0, 40);
        host.Run(0.2f);
        Assert.Empty(ForeignWords());
    }

    /// <summary>
    /// Answers the path and the full text of each finding, so that a failed test names the place.
    /// </summary>
    private static string[] ForeignWords()
    {
        List<UiText> texts = [];
        Scenes.All(texts);
        return [.. texts.Where(static text => text.Node.ActiveInTree && Latin().IsMatch(Marks().Replace(text.Text, "")))
            .Select(static text => text.Node.Path + ": " + text.Text)];
    }

    /// <summary>
    /// A single letter passes, such as the x in "x5"; two in a row count as a word.
    /// </summary>
    [GeneratedRegex("[A-Za-z]{2}")]
    private static partial Regex Latin();

    /// <summary>
    /// Marks are cut out before the search, or the letters of a tag like &lt;color=red&gt; would be
    /// taken for a foreign word.
    /// </summary>
    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Marks();
}
