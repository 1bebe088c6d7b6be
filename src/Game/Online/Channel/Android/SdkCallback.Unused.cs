// The phone calls this by its name; nothing in the game does.
namespace Game;

public sealed partial class SdkCallback
{
    /// <summary>Takes an object with the "type" of the message and its "msg". Whatever else comes is dropped.</summary>
    public void recieveMessageFromAndroid(string message)
    {
        if (JsonText.Read(message) is { } parts && parts.Text("msg") is { } msg
            && int.TryParse(parts.Text("type"), NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int code))
            Dowork(code, msg);
    }
}
