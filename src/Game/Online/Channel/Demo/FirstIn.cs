namespace Game;

/// <summary>Logs the player in shortly after the start of the demonstration.</summary>
public sealed class FirstIn : Component
{
    protected override void OnCreate() => AccountHandlers.Bind();

    protected override void OnStart() => Run(LogIn());

    private IEnumerator<Wait> LogIn()
    {
        yield return Wait.Seconds(0.5f);
        if (SdkCallback.InitCallback.IsLogin) yield break;
        SDKManager.Instance.Login();
        Node.Persistent = true;
    }
}
