namespace Engine;

/// <summary>The running program.</summary>
public static class App
{
    /// <summary>Whether the end of the program has begun.</summary>
    public static bool Quitting { get; internal set; }
    internal static int? ExitCode { get; set; }

    public static AppPlatform Platform { get; internal set; }
    public static string Version => typeof(App).Assembly.GetName().Version!.ToString(3);

    /// <summary>The language and region of the player's system.</summary>
    public static CultureInfo Culture => CultureInfo.CurrentCulture;

    /// <summary>The player's own folder for this program, made when it is missing.</summary>
    public static string DataFolder => throw new NotImplementedException();

    /// <summary>Ends the program after this frame; only the first request counts.</summary>
    public static void Quit(int code = 0)
    {
        ExitCode ??= code;
        Quitting = true;
    }

    /// <summary>Opens a web address (http or https) in the player's browser.</summary>
    public static void OpenUrl(string address) => throw new NotImplementedException();
}
