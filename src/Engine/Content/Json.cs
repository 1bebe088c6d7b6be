namespace Engine;

public static class Json
{
    /// <summary>
    /// Writes the values of a text over the fields of an object: missing keys keep their value, unknown ones are
    /// ignored. Throws for malformed text. The text may come from a server, so it can name no types.
    /// </summary>
    public static void Overwrite(object target, string text) => throw new NotImplementedException();
}
