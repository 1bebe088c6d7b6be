/*
 * Drives the settings panel and the language choice with taps and the back key, starting from the
 * home screen. Most checks read Manager.activePanels, whose order runs from the lowest panel to
 * the topmost, so closing must take away the last entry first. Others watch the fading or compare
 * a switch's mark with the player's own setting.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class SettingsTests
{
    [Fact]
    public void Settings_and_languages_lie_over_each_other_and_close_one_by_one()
    {
        using TestHost host = Start();
        UiText mission = Manager.GetInstance<UiCanvas_Home>()!.MissionButtonText;
        // Kept before a language is changed, so that the return to the first language can be
        // compared with the real text.
        string english = mission.Text;
        // Their own button is still within reach above them, but opens them only once.
        for (int i = 0; i < 2; i++) host.TapOn(Bar.SettingsButton.Node);
        UiCanvas_Settings settings = Manager.GetInstance<UiCanvas_Settings>()!;
        host.TapOn(settings.Node.Child("Content")!.Child("Plate")!.Child("Language")!);
        Assert.Equal([PanelId.UiCanvas_Home, PanelId.UiCanvas_Settings, PanelId.UiCanvas_Popup],
            Manager.activePanels.Select(panel => panel.panelType));

        LanguageSelect languages = Addon!.Node.Get<LanguageSelect>()!;
        Node buttons = languages.SelectButtonsHolder.Node;
        Assert.Equal(LocalizationTable.instance!.listLanguages.Count, buttons.ChildCount);
        host.TapOn(buttons.Child(3));
        Assert.Equal(("ЗАДАНИЕ 1", "Русский"), (mission.Text, buttons.Child(3).GetBelow<UiText>()!.Text));
        // Exactly one of these four buttons may carry the selected sprite, so the former choice
        // has to lose it.
        Assert.Equal([false, false, false, true],
            Enumerable.Range(0, 4).Select(i => buttons.Child(i).Get<Image>()!.Sprite == languages.SelectedImage));
        Assert.Equal("Russian", SettingsBase.GetSettingDevice(DeviceSettingKey.Lang));
        // Neither a number without a language nor a text that is no number may change anything or
        // throw.
        languages.LanguageSelected("9");
        languages.LanguageSelected("x");
        // The fourth button, at position 3, loads language 4: the number of a language is not the
        // position of its button.
        Assert.Equal(4, LocalizationTable.instance.loadedLang);
        host.TapOn(buttons.Child(0));
        Assert.Equal(english, mission.Text);

        host.GoBack();
        Assert.Equal([PanelId.UiCanvas_Home, PanelId.UiCanvas_Settings], Manager.activePanels.Select(panel => panel.panelType));
        // Beside the plate.
        host.Tap(new Vector2(360, 40));
        host.Run(1);
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
    }

    [Fact]
    public void They_come_and_go_gently()
    {
        using TestHost host = Start();
        host.Tap(Bar.SettingsButton.Node);
        UiCanvas_Settings settings = Manager.GetInstance<UiCanvas_Settings>()!;
        CanvasGroup content = settings.ResizableContent!.Node.Get<CanvasGroup>()!, darkness = settings.Node.Child("Darkening")!.Get<CanvasGroup>()!;
        // Read before any time passes. It must be 0, which is checked further down together with
        // the full alpha at 0.3 s.
        float earliest = content.Alpha;
        host.Run(0.1f);
        Assert.InRange(content.Alpha, earliest + 0.01f, 1);
        host.Run(0.2f);
        Assert.Equal((0, 1), (earliest, content.Alpha));
        host.Press(Key.Escape);
        host.Run(0.1f);
        Assert.True(content.Alpha < 1);
        // The darkness behind fades out together with the content: after 0.1 s at least half of it
        // must be gone.
        Assert.InRange(darkness.Alpha, 0, 0.5f);
        host.Run(0.2f);
        // Here too == null means that the object was destroyed, not that the variable was emptied.
        Assert.True(content == null);
    }

    /// <summary>
    /// The settings button stays within reach above either panel, so the settings end up on top.
    /// The first step back may close only them, the second what they had covered.
    /// </summary>
    [Theory]
    [InlineData(PanelId.UiCanvas_Popup)]
    [InlineData(PanelId.UiCanvas_RateMe)]
    public void The_back_key_closes_them_before_what_they_cover(PanelId covered)
    {
        using TestHost host = Start();
        if (covered == PanelId.UiCanvas_Popup) host.Show(PopupType.OutOfCoins);
        else host.Open<UiCanvas_RateMe>();
        host.TapOn(Bar.SettingsButton.Node);
        host.GoBack();
        Assert.Equal([PanelId.UiCanvas_Home, covered], Manager.activePanels.Select(panel => panel.panelType));
        host.GoBack();
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
    }

    [Fact]
    public void A_switch_works_at_once_and_is_kept()
    {
        using TestHost host = Start();
        host.TapOn(Bar.SettingsButton.Node);
        UiCanvas_Settings settings = Manager.GetInstance<UiCanvas_Settings>()!;
        // The settings are held as functions because they must be read anew after every tap; a
        // plain bool would keep its first value.
        foreach ((UiRect mark, Func<bool> isOn) in new (UiRect, Func<bool>)[]
        {
            (settings.MusicChecked, () => Player.isMusicEnabled), (settings.EffectsChecked, () => Player.isEffectSoundsEnabled),
            (settings.NotificationsChecked, () => Player.IsNotificationsEnabled),
        })
        {
            // The mark lies two levels below the row that takes the tap.
            Node row = mark.Node.Parent!.Parent!;
            Assert.True(isOn() && mark.Node.Active);
            host.TapOn(row);
            Assert.False(isOn() || mark.Node.Active);
            host.TapOn(row);
            Assert.True(isOn() && mark.Node.Active);
            // The third tap leaves each switch off. They start out on, so finding them off after
            // reopening proves that the change was kept.
            host.TapOn(row);
        }
        host.GoBack();
        host.TapOn(Bar.SettingsButton.Node);
        // Closing destroyed the former panel, so its marks cannot be used again.
        settings = Manager.GetInstance<UiCanvas_Settings>()!;
        Assert.False(settings.MusicChecked.Node.Active || settings.EffectsChecked.Node.Active || settings.NotificationsChecked.Node.Active);
    }
}
