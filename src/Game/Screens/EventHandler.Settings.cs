/*
 * Handles the settings screen: the toggles flip a flag in DataHandler and then show the new value
 * on the screen, while the other buttons only call the screen.
 */
namespace Game;

public sealed partial class EventHandler
{
    private void SetSettingsHandlers()
    {
        handlers[(int)ID.Button_ToggleMusic] = static (_, _, _) =>
        {
            // The flip yields the new value, so true becomes false and false is what the screen
            // receives. The flag changes even when no settings screen is there to show it.
            bool on = DataHandler.instance!.isMusicEnabled ^= true;
            TryCall<UiCanvas_Settings>((settings, _) => settings.MusicToggled(on));
        };
        handlers[(int)ID.Button_ToggleEffects] = static (_, _, _) =>
        {
            bool on = DataHandler.instance!.isEffectSoundsEnabled ^= true;
            TryCall<UiCanvas_Settings>((settings, _) => settings.EffectsToggled(on));
        };
        handlers[(int)ID.Button_ToggleNotifications] = static (_, _, _) =>
        {
            bool on = DataHandler.instance!.IsNotificationsEnabled ^= true;
            TryCall<UiCanvas_Settings>((settings, _) => settings.NotificationToggled(on));
        };
        Set<UiCanvas_Settings>(ID.Button_ChangeLanguage, static (settings, _) => settings.LanguageButtonClicked());
        Set<UiCanvas_Settings>(ID.Button_Tos, static (settings, _) => settings.TosClicked());
        Set<UiCanvas_Settings>(ID.Button_UserData, static (settings, _) => settings.UserDataClicked());
    }
}
