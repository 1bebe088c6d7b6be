namespace Desktop;

/// <summary>"check content" reads everything and names each fault; "pack content out" makes the bundles.</summary>
internal static class ContentTool
{
    public static int Run(string[] args) => throw new NotImplementedException();
}
