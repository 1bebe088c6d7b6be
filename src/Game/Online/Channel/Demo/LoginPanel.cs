/*
 * Binds three buttons to SDKManager and lets each request through only in the login state that
 * fits it.
 */
namespace Game;

public sealed class LoginPanel : Component
{
    public Button LoginButton = null!;
    public Button LogoutButton = null!;
    public Button SwitchAccountButton = null!;

    protected override void OnStart()
    {
        LoginButton.Clicked += () => Ask(whenLoggedIn: false, SDKManager.Instance.Login);
        LogoutButton.Clicked += () => Ask(whenLoggedIn: true, SDKManager.Instance.Logout);
        SwitchAccountButton.Clicked += () => Ask(whenLoggedIn: true, SDKManager.Instance.switchAccount);
    }

    /// <summary>
    /// The request runs only if IsLogin equals whenLoggedIn: Login, with false, is passed over
    /// while somebody is logged in.
    /// </summary>
    private static void Ask(bool whenLoggedIn, Action request)
    {
        if (SdkCallback.InitCallback.IsLogin == whenLoggedIn) request();
    }
}
