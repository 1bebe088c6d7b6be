/*
 * Offers a delayed callback, web requests and toasts. The two requests complete inside the call
 * itself, while WaitTo hands a routine to Run.
 */
namespace Game;

public sealed partial class KeldaSdk
{
    /// <summary>In the game's time.</summary>
    public void WaitTo(float seconds, Action? callback)
    {
        Run(Wait());

        IEnumerator<Wait> Wait()
        {
            // The prefix is needed because plain Wait means the local function here.
            yield return Engine.Wait.Seconds(seconds);
            callback?.Invoke();
        }
    }

    public void HttpPost(string url, string postData, Action<string?>? complete, float timeOut)
    {
        NotYet.Say();
        // Null is the answer, so callbacks must accept it.
        complete?.Invoke(null);
    }

    public void LoadCdnConfig(string url, Action<Dictionary<string, object?>>? complete, float timeOut)
    {
        NotYet.Say();
        // Callers get a new empty dictionary, not null.
        complete?.Invoke([]);
    }

    public KeldaSdkToast? GetToast() => NotYet.Answer<KeldaSdkToast?>(null);
    /// <summary>
    /// Answers -1 when there is no live toast.
    /// </summary>
    public int ShowToast(string text, bool blocksTouches, float seconds) => GetToast().Live()?.ShowToast(text, blocksTouches, seconds) ?? -1;
}
