/*
 * Puts handlers that only log into the channel, then offers public methods for buttons to call.
 * Requests go through SDKManager. The advert and gift scenes are loaded step by step in GoTo,
 * while the way back to the main scene is a direct load.
 */
namespace Game;

/// <summary>What buttons of the demonstration's scenes are bound to.</summary>
public sealed class MainPanel : Component
{
    private const string TestGiftCode = "TEST-0001";

    protected override void OnStart()
    {
        // These are assignments, so each slot below is taken from whoever held it before this
        // panel started.
        SdkCallbackEvents channel = SdkCallbackEvents.Instance;
        channel.OnLoginSuccess = () => Log.Info("登录成功！");
        channel.OnLoginFail = () => Log.Info("登录失败！");
        channel.OnInitSDKSuccessful = () => Log.Info("sdk初始化成功");
        channel.OnInitSDKFail = () => Log.Info("sdk初始化失败");
        channel.OnRewardVideo = AdsPanel.TellResult;
        // The count alone decides: 1 or more is logged as delivered, 0 as failed, and both texts
        // are ignored.
        channel.OnRedeemResult = (propNumber, _, _) => Log.Info(propNumber >= 1 ? "道具下放成功" : "道具下放失败");
    }

    public void Login() => SDKManager.Instance.Login();
    public void Exit() => SDKManager.Instance.Exit();
    public void ShowBanner() => SDKManager.Instance.ShowBanner("0");
    public void ShowRewardVideo() => SDKManager.Instance.ShowReward();
    public void Gift() => SDKManager.Instance.GetGift(TestGiftCode);

    public void ShowInters()
    {
        SDKManager.Instance.ShowInters();
        Log.Info("mainPanel 显示插屏");
    }

    public void GoToADPanel() => Run(GoTo("ExampleAD"));
    public void GoToGiftPanel() => Run(GoTo("ExampleGift"));
    public void BackMainPanel() => Scenes.Load("main");

    /// <summary>
    /// Waits frame by frame until the load is over, which includes a load that failed; IsReady then
    /// tells whether there is a scene to activate or only an error to log.
    /// </summary>
    private static IEnumerator<Wait> GoTo(string name)
    {
        SceneLoad scene = Scenes.LoadAsync(name);
        while (!scene.IsOver) yield return Wait.NextFrame;
        if (scene.IsReady) scene.Activate();
        else Log.Error("There is no scene " + name);
    }
}
