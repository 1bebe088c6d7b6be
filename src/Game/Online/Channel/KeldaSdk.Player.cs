/*
 * Passes login, leaving and gift codes to quilSdk; without it a login succeeds at once and HasExit
 * is false.
 */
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
    public void Gift(string giftCode) => quilSdk?.Gift(giftCode);

    /// <summary>
    /// The cast checks nothing: a number without a ChannelName member stays a bare number.
    /// </summary>
    public ChannelName GetChannelName() => quilSdk is null ? ChannelName.Unknown : (ChannelName)quilSdk.GetChannelName();
}
