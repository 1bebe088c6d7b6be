namespace Game;

public sealed partial class KeldaSdk
{
    public void Login(Action? success, Action? fail)
    {
        if (quilSdk is null) success?.Invoke();
        else quilSdk.Login(success, fail);
    }

    public bool HasExit => quilSdk?.IsSupportExit() == true;
    public void Exit() => quilSdk?.Exit();

    public bool CanGift => quilSdk is not null;
    public void Gift(string giftCode) => quilSdk?.Gift(giftCode);

    public bool HasGameCounsel => quilSdk?.HasGameCounsel() == true;

    public ChannelName GetChannelName() => quilSdk is null ? ChannelName.Unknown : (ChannelName)quilSdk.GetChannelName();
    public string GetVersionCode() =>
        AppConfig.VERSION + "." + AppConfig.BUILD_DATE_TIME + "_a" + ByteOrderUtil.IntToText((int)GetChannelName()) + "_r";

    public NetworkType GetNetworkType() =>
        System.Net.NetworkInformation.NetworkInterface.GetIsNetworkAvailable() ? NetworkType.UnKnown : NetworkType.NO;
}
