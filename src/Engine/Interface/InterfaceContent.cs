namespace Engine;

/// <summary>The reader of ".font" and the word "rect".</summary>
internal static class InterfaceContent
{
    public static void Register()
    {
        ContentReaders.AddWord("rect", RectWord.Read);
    }
}
