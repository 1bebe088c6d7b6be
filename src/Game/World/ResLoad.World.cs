/*
 * Passes word of overridden assets to the UI, and of a tuned configuration to analytics and the
 * player.
 */
namespace Game;

public sealed partial class ResLoad
{
    protected override void OnAssetOverridden(string fieldName, string reason) =>
        UIController.instance.Live()?.SetExtraText(reason + " " + fieldName);

    private static partial void TellTuned(string configuration)
    {
        if (Analytics.Instance != null) Analytics.Instance.ConfigNumberString = configuration;
        // Without a live player this reloads nothing.
        LayerIds.PlayerTransform.Live()?.Get<MainCharacterController>().Live()?.GeneralConfigsReload();
    }
}
