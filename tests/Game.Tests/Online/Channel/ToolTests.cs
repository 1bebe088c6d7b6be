/*
 * Tests the SDK's toast and its HTTP helpers. The toast is followed through its fading while game
 * time stands still. The HTTP tests run a small server on the local machine: StartServer finds a
 * free port, Serve answers a fixed number of requests and records them, and Wait runs frames until
 * a callback has come.
 */
using System.Net;

namespace Game.Tests;

public sealed class ToolTests : IDisposable
{
    private readonly TestHost host = new(new HostOptions { Content = TestHost.Content, Types = [typeof(GameInfo).Assembly] });

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_toast_can_be_read_as_long_as_asked_also_in_a_game_that_stands_still()
    {
        Time.Scale = 0;
        KeldaSdk sdk = KeldaSdk.Instance;
        // Each toast gets the next number, and the second takes over at once with its own text,
        // time and blocking of touches.
        Assert.Equal([1, 2], [sdk.ShowToast("first", false, 1), sdk.ShowToast("second", true, 2)]);
        CanvasGroup group = sdk.GetToast()!.Node.Get<CanvasGroup>()!;
        host.Run(0.3f);
        Assert.Equal((1f, true, "second"), (group.Alpha, group.TakesTouches, group.Node.GetBelow<UiText>()!.Text));
        // With 2 seconds asked for, the toast is still full at 2.1, fading at 2.4 and gone at 2.8.
        // The scale of 0 has no part in this.
        host.Run(1.8f);
        Assert.Equal(1, group.Alpha);
        host.Run(0.3f);
        Assert.InRange(group.Alpha, 0.2f, 0.8f);
        host.Run(0.4f);
        Assert.Equal((0f, false, false), (group.Alpha, group.TakesTouches, sdk.GetToast()!.IsShow));
    }

    [Theory]
    [InlineData(200, """{ "a": 1, "b": { "c": [true, "x"] } }""", 2)]
    [InlineData(200, "[1]", 0)]
    [InlineData(200, "nonsense", 0)]
    [InlineData(500, """{ "a": 1 }""", 0)]
    public async Task Addresses_answer_once_whatever_they_say(int status, string answer, int members)
    {
        using HttpListener server = StartServer(out string address);
        // Started but not awaited, so the server listens while the test runs frames. The POST is
        // answered before the GET is sent, which fixes the order of the two records.
        Task<List<string>> served = Serve(server, 2, status, answer);
        List<string?> posted = [];
        List<Dictionary<string, object?>> loaded = [];
        KeldaSdk.Instance.HttpPost(address, """{"q":"ü"}""", posted.Add, 5);
        Wait(() => posted.Count > 0);
        KeldaSdk.Instance.LoadCdnConfig(address, loaded.Add, 0);
        Wait(() => loaded.Count > 0);
        // Some more frames give a second callback the time to show itself, which Assert.Single
        // would then catch.
        host.Run(0.2f);
        Assert.Equal(status == 200 ? answer : null, Assert.Single(posted));
        // Only the top level is counted, so the nested object gives 2. An array, broken text or a
        // status of 500 gives an empty dictionary, not null.
        Assert.Equal(members, Assert.Single(loaded).Count);
        // The test has to end on its own thread.
        Wait(() => served.IsCompleted);
        List<string> requests = await served;
        Assert.Equal("POST / application/json;charset=utf-8 {\"q\":\"ü\"}", requests[0]);
        Assert.StartsWith("GET /?=", requests[1], StringComparison.Ordinal);
    }

    [Fact]
    public void Nobody_there_means_no_answer()
    {
        Assert.Null(HttpUtil.Post("http://127.0.0.1:1/", "{}", 2));
        List<string?> answers = [];
        // Text that is no address at all must also end in a null answer to the callback and not in
        // an exception.
        KeldaSdk.Instance.HttpPost("no address", "{}", answers.Add, 2);
        Wait(() => answers.Count > 0);
        Assert.Null(answers[0]);
    }

    private void Wait(Func<bool> condition)
    {
        // The network takes real time, so each round sleeps 5 ms before running a frame. After
        // 1000 rounds, at least 5 seconds, the wait gives up and the assertion fails.
        for (int i = 0; i < 1000 && !condition(); i++)
        {
            Thread.Sleep(5);
            host.Frame();
        }
        Assert.True(condition());
    }

    private static HttpListener StartServer(out string address)
    {
        using System.Net.Sockets.TcpListener free = new(IPAddress.Loopback, 0);
        // Port 0 lets the system choose a free port. It is read and released again, because
        // HttpListener needs a definite port in its prefix.
        free.Start();
        address = $"http://127.0.0.1:{((IPEndPoint)free.LocalEndpoint).Port}/";
        free.Stop();
        HttpListener server = new() { Prefixes = { address } };
        server.Start();
        return server;
    }

    private static async Task<List<string>> Serve(HttpListener server, int count, int status, string answer)
    {
        List<string> requests = [];
        while (requests.Count < count)
        {
            HttpListenerContext context = await server.GetContextAsync();
            using StreamReader body = new(context.Request.InputStream);
            // Takes out the space after the semicolon, so that the comparison does not depend on
            // how the client writes the header.
            string? type = context.Request.ContentType?.Replace("; ", ";", StringComparison.Ordinal);
            requests.Add($"{context.Request.HttpMethod} {context.Request.RawUrl} {type} {await body.ReadToEndAsync()}");
            context.Response.StatusCode = status;
            // Blocks until the answer is written, so the task cannot complete with an answer still
            // on its way out.
            context.Response.Close(System.Text.Encoding.UTF8.GetBytes(answer), true);
        }
        return requests;
    }
}
