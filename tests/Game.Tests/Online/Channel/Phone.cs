/*
 * Takes the place of the Android activity in tests. Start builds a host for Android and sets a
 * Phone as the running activity, Heard collects the calls made to it, and Say sends answers back
 * through the message receiver. Questions asked through CallReturn are answered from the
 * properties and are not noted.
 */
using System.Text.Json.Nodes;

namespace Game.Tests;

/// <summary>A phone's activity that notes what it is asked. Its answers come when the test gives them.</summary>
internal sealed class Phone : IAndroidActivity
{
    public List<string> Heard { get; } = [];
    public bool HasAdverts { get; set; } = true;
    public ChannelName Channel { get; set; } = ChannelName.Oppo;
    public bool Broken { get; set; }

    /// <summary>In a program that runs on it.</summary>
    public static TestHost Start(out Phone phone, ContentSource? content = null)
    {
        TestHost host = new(new HostOptions
        {
            Content = content ?? new MemorySource(), Types = [typeof(GameInfo).Assembly], Platform = AppPlatform.Android,
        });
        AndroidSdk.RunningActivity = phone = new Phone();
        return host;
    }

    /// <summary>
    /// The code travels as a number beside its text, as in {"type":7,"msg":"1"}.
    /// </summary>
    public static void Say(TestHost host, SdkCallbackCodes code, string msg) =>
        Say(host, new JsonObject { ["type"] = (int)code, ["msg"] = msg }.ToJsonString());

    public static void Say(TestHost host, string message)
    {
        // Node and method are found by name, so the spelling must match the receiver's exactly.
        Messages.Send("QuilReceive", "recieveMessageFromAndroid", message);
        host.Frame();
    }

    /// <summary>
    /// A numbered message is noted as number and text, such as "4 1", and keeps its trailing space
    /// when the text is empty. Other methods are noted by name with their arguments.
    /// </summary>
    public void Call(string method, params object[] arguments) =>
        Note(method == SdkJavaBridge.MessageMethod ? $"{arguments[0]} {arguments[1]}" : method + " " + string.Join(',', arguments));

    public void CallStatic(string method, params object[] arguments) => Note("static " + method);

    public T CallReturn<T>(string method, params object[] arguments)
    {
        if (Broken) throw new InvalidOperationException("The phone is broken.");
        // Both answers are boxed, so T has to be int for the channel and bool for every other
        // question; another type would throw.
        return (T)(method == "requestChannelValue" ? (int)Channel : (object)HasAdverts);
    }

    private void Note(string call)
    {
        if (Broken) throw new InvalidOperationException("The phone is broken.");
        Heard.Add(call);
    }
}
