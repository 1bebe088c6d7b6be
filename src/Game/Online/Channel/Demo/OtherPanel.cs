/*
 * Tries further services of the channel from buttons, such as the address query, the stored game,
 * custom events and the word check. Where an answer comes later, the click first puts one of the
 * Tell methods into the matching handler slot and then asks through SDKManager. The Tell methods
 * only log, in Chinese and in English. The archive buttons share one key, so they store, read and
 * clear the same entry.
 */
namespace Game;

public sealed class OtherPanel : Component
{
    private const string ArchiveKey = "1";

    public Button getQueryGameDateURL = null!;
    public Button setGameArchive = null!;
    public Button getGameArchive = null!;
    public Button UmCustomEvent = null!;
    public Button UmCustomEvents = null!;
    public Button getBlockedWords = null!;
    public Button clearGameArchive = null!;
    public Button requestChannelValue = null!;
    public Button selectmutualPush = null!;

    private static SdkCallbackEvents Channel => SdkCallbackEvents.Instance;

    protected override void OnStart()
    {
        getQueryGameDateURL.Clicked += () =>
        {
            Channel.OnResourceResult = TellAddress;
            SDKManager.Instance.QueryGameDate("1.0.1");
        };
        setGameArchive.Clicked += () =>
            AskForArchive(manager => manager.setGameArchive(ArchiveKey, "存档的游戏数据/Game data to be archived"));
        getGameArchive.Clicked += () => AskForArchive(manager => manager.getGameArchive(ArchiveKey));
        clearGameArchive.Clicked += () => AskForArchive(manager => manager.ClearGameArchive(ArchiveKey));
        UmCustomEvent.Clicked += () => SDKManager.Instance.UmCustomEvent("CustomEvent");
        UmCustomEvents.Clicked += () => SDKManager.Instance.UmCustomEvents("Coin", "100");
        getBlockedWords.Clicked += () =>
        {
            Channel.OnBlockedWordsResult = TellBlockedWords;
            SDKManager.Instance.getBlockedWords("sb");
        };
        // The number that comes back is not used here; the click only sets off the request.
        requestChannelValue.Clicked += () => SDKManager.Instance.requestChannelValue();
        selectmutualPush.Clicked += () => SDKManager.Instance.SelectmutualPush(0);
    }

    /// <summary>
    /// Takes the handler slot anew for each archive request, storing and clearing included, so that
    /// the answer ends in TellArchive. The slot is filled before the request runs, in case the
    /// answer comes during the call.
    /// </summary>
    private static void AskForArchive(Action<SDKManager> request)
    {
        Channel.OnGameArchiveResult = TellArchive;
        request(SDKManager.Instance);
    }

    private static void TellAddress(string address)
    {
        Log.Info("url地址：" + address);
        Log.Info("URL address:：" + address);
    }

    private static void TellArchive(string answer)
    {
        Log.Info("游戏数据" + answer);
        Log.Info("Game data" + answer);
        // Read gives null for text that is no JSON object, and Text gives null without the member,
        // so both cases end in the error line. {"gameArchive":"abc"} logs abc, and
        // {"gameArchive":5} logs 5, since Text turns a number into its JSON words.
        if (JsonText.Read(answer)?.Text("gameArchive") is { } archive)
        {
            Log.Info("存档数据" + archive);
            Log.Info("archived data" + archive);
        }
        else Log.Error("The answer holds no archive.");
    }

    private static void TellBlockedWords(bool reqSuccess, bool isContain)
    {
        Log.Info($"查询是否成功：{reqSuccess}      是否包括敏感词：{isContain}");
        Log.Info($"Query results：{reqSuccess}      Include sensitive words：{isContain}");
    }
}
