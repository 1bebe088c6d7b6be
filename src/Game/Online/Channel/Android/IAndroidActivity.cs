namespace Game;

/// <summary>The activity in which the program runs on a phone. It holds the publisher's side of the channel.</summary>
public interface IAndroidActivity
{
    void Call(string method, params object[] arguments);
    void CallStatic(string method, params object[] arguments);
    T CallReturn<T>(string method, params object[] arguments);
}
