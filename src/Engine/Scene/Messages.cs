namespace Engine;

/// <summary>Texts from any thread to the components of a named object, delivered when the next frame begins.</summary>
public static class Messages
{
    /// <summary>
    /// Calls the public method on the components of the active node with that exact name, with the text or, where the
    /// method takes none, without it.
    /// </summary>
    public static void Send(string objectName, string method, string text) => World.Current.Post(objectName, method, text);
}
