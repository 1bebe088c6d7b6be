namespace Game;

/// <summary>Asks for a good word in the store. A no is not for ever.</summary>
public sealed class UiCanvas_RateMe : GUIPanel
{
    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) { }

    public void RateMeYesClicked()
    {
        MainBase.UserDataInstance.setFlag(SaveFlagId.RateMeYesClicked, true);
        MainBase.OpenURL(Settings.instance!.generalAssetsSettings.androidStoreUrl, ignored: true);
        RateMeNoClicked();
    }

    public void RateMeNoClicked() => Close(immediate: false, destroyBackground: false);
}
