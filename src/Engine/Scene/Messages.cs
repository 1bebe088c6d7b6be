namespace Engine;

/// <summary>Texts from any thread to the components of a named object, delivered when the next frame begins.</summary>
public static class Messages
{
    public static void Send(string objectName, string method, string text) => throw new NotImplementedException();
}
