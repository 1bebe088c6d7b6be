namespace Game;

/// <summary>What the log and <see cref="SdkCallback.IsLogin"/> make of the channel's news about the player's account.</summary>
internal static class AccountHandlers
{
    /// <param name="loginEnded">Told whether the player is logged in now.</param>
    public static void Bind(Action<bool>? loginEnded = null)
    {
        SdkCallbackEvents channel = SdkCallbackEvents.Instance;
        channel.OnLoginSuccess = () =>
        {
            Tell("登录成功,进入游戏...", "Login successful, enter the game...");
            SdkCallback.InitCallback.IsLogin = true;
            loginEnded?.Invoke(true);
        };
        channel.OnLoginFail = () =>
        {
            Warn("登录失败！", "Login failed!");
            loginEnded?.Invoke(false);
        };
        channel.OnInitSDKSuccessful = () => Tell("初始化成功，登录游戏", "SDK Initialization succeeded. Login to the game");
        channel.OnInitSDKFail = () => Warn("SDK初始化失败！", "SDK initialization failed!");
        channel.OnSwitchAccount = () =>
        {
            Warn("切换账号成功！", "Account switching succeeded");
            SdkCallback.InitCallback.IsLogin = false;
            // The new account is logged in already.
            loginEnded?.Invoke(true);
        };
        channel.OnLoginOut = () =>
        {
            Warn("登出账号成功！", "Account logout succeeded");
            SdkCallback.InitCallback.IsLogin = false;
        };
    }

    private static void Tell(string chinese, string english)
    {
        Log.Info(chinese);
        Log.Info(english);
    }

    private static void Warn(string chinese, string english)
    {
        Log.Error(chinese);
        Log.Error(english);
    }
}
