/*
 * Splits a platform's channel into small interfaces, one for each ability, which IQuilSdk joins
 * into the whole that KeldaSdk holds. KeldaSdk.Connect calls InitializeSdk before it uses the
 * platform for anything else. ZizUdo takes only IZizUdoDotEventCaller, so reports can go to
 * something that can do nothing more.
 */
namespace Game;

// What a platform's way to the channel can do.

public interface IBannerAd
{
    void ShowBanner(int type);
    void HideBanner();
}

public interface IIntersAd
{
    bool GetIntersFlag();
    void ShowInters();
    void ShowInters(string sceneName);
}

public interface IVideoAd
{
    /// <summary>
    /// Returns nothing: whether the video was watched is told to the videoCallBack given to
    /// InitializeSdk.
    /// </summary>
    void ShowVideo(string sceneName);
    void ShowVideo();
    bool GetVideoFlag();
}

public interface IExit
{
    void Exit();
    bool IsSupportExit();
}

public interface IZizUdoDotEventCaller
{
    /// <summary>
    /// By way of ZizUdo no empty text arrives here, since it sends the number 1 in its place; null
    /// can.
    /// </summary>
    void ZizUdoDotEvent(string eventName, string field, string? value);
    void ZizUdoDotEvent(string eventName, string field, float value);
    void ZizUdoDotEvent(string eventName, string field, int value);
    /// <summary>Keys and values in turn.</summary>
    void ZizUdoDotEvent(string eventName, object[] keyValues);
}

public interface IBigNativeAd
{
    bool GetBigNativeFlag();
    void ShowBigNative();
    void HideBigNative();
}

public interface IGetSubChannel
{
    int GetChannelName();
}

public interface IHasGameCounsel
{
    bool HasGameCounsel();
}

public interface IInitializeSdk
{
    /// <param name="videoCallBack">Told whether a video was watched.</param>
    void InitializeSdk(Action<bool> videoCallBack, IOnGiftResult giftResult);
}

public interface ILogin
{
    void Login(Action? success, Action? fail);
}

public interface IGift
{
    /// <summary>
    /// Has no callback of its own; the place for an answer is the IOnGiftResult given to
    /// InitializeSdk.
    /// </summary>
    void Gift(string giftCode);
}

public interface ISetUserProperty
{
    void SetUserProperty(object[] keyValues);
}

public interface IFloatIconAd
{
    void ShowFloatIcon(float x, float y);
    void HideFloatIcon();
}

public interface IOnGiftResult
{
    void OnGiftResult(bool success, int count, string productName);
}

/// <summary>A platform's whole way to the channel.</summary>
public interface IQuilSdk : IBannerAd, IIntersAd, IVideoAd, IExit, IZizUdoDotEventCaller, IBigNativeAd, IGetSubChannel, IHasGameCounsel,
    IInitializeSdk, ILogin, IGift, ISetUserProperty, IFloatIconAd;
