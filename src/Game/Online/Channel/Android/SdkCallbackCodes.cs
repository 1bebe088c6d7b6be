namespace Game;

/// <summary>What the messages from the phone are about.</summary>
public enum SdkCallbackCodes
{
    InitSDKSuccessful = 0,
    InitSDKFail = 1,
    LoginSuccess = 2,
    LoginFail = 3,
    Exit = 4,
    onRedeemResult = 6,
    onResult = 7,
    onResourceResult = 8,
    LogOut = 9,
    onSwitchAccount = 10,
    GameArchive = 12,
    OnSelectResult = 13,
}
