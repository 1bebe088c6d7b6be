using System.Net.Http;
using System.Text;

namespace Game;

/// <summary>Single requests to addresses on the web. Nothing in the game makes any yet.</summary>
public static class HttpUtil
{
    // Each request has its own time-out.
    private static readonly HttpClient Client = new() { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>Holds the calling thread until the answer comes. Null when none does.</summary>
    public static string? Post(string url, string json, float timeOut)
    {
        using HttpRequestMessage request = new(HttpMethod.Post, url) { Content = new ByteArrayContent(Encoding.UTF8.GetBytes(json)) };
        return Task.Run(() => AnswerAsync(request, timeOut)).GetAwaiter().GetResult();
    }

    internal static async Task<string?> PostJsonAsync(string url, string json, float timeOut)
    {
        using StringContent body = new(json, Encoding.UTF8, "application/json");
        using HttpRequestMessage request = new(HttpMethod.Post, url) { Content = body };
        return await AnswerAsync(request, timeOut).ConfigureAwait(false);
    }

    internal static async Task<string?> GetAsync(string url, float timeOut)
    {
        using HttpRequestMessage request = new(HttpMethod.Get, url);
        return await AnswerAsync(request, timeOut).ConfigureAwait(false);
    }

    /// <summary>Null when the address cannot be reached in time or answers with an error.</summary>
    private static async Task<string?> AnswerAsync(HttpRequestMessage request, float timeOut)
    {
        using CancellationTokenSource limit = new();
        if (timeOut > 0) limit.CancelAfter(TimeSpan.FromSeconds(timeOut));
        try
        {
            using HttpResponseMessage answer = await Client.SendAsync(request, limit.Token).ConfigureAwait(false);
            answer.EnsureSuccessStatusCode();
            return await answer.Content.ReadAsStringAsync(limit.Token).ConfigureAwait(false);
        }
        catch (Exception e) when (e is HttpRequestException or OperationCanceledException or InvalidOperationException
            or NotSupportedException)
        {
            Log.Info("error : " + e.Message);
            return null;
        }
    }
}
