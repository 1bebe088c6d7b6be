using System.ComponentModel;
using System.Diagnostics;

namespace Engine;

/// <summary>The running program.</summary>
public static class App
{
    /// <summary>Whether the end of the program has begun: nodes are being removed for good.</summary>
    public static bool Quitting { get; internal set; }

    /// <summary>None until somebody asks for the end.</summary>
    internal static int? ExitCode { get; set; }

    /// <summary>Takes web addresses in place of the system's browser.</summary>
    internal static Action<string>? Browser { get; set; }

    public static AppPlatform Platform { get; internal set; }
    public static string Version => typeof(App).Assembly.GetName().Version!.ToString(3);

    /// <summary>The language and region of the player's system.</summary>
    public static CultureInfo Culture => CultureInfo.CurrentCulture;

    /// <summary>Where this program keeps what it stores.</summary>
    public static string DataFolder
    {
        get => field ?? throw new InvalidOperationException("No program is running.");
        internal set;
    }

    /// <summary>Ends the program after this frame; only the first request counts.</summary>
    public static void Quit(int code = 0) => ExitCode ??= code;

    /// <summary>Opens a web address (http or https) in the player's browser.</summary>
    public static void OpenUrl(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) || uri.Scheme != Uri.UriSchemeHttp && uri.Scheme != Uri.UriSchemeHttps)
        {
            Log.Warn("Not a web address, and not opened: " + address);
            return;
        }
        if (Browser is not null) Browser(uri.AbsoluteUri);
        else ShowInBrowser(uri.AbsoluteUri);
    }

    /// <summary>
    /// Where the system has a program; null when it has none of that name. By its bare name one out of the current folder would be
    /// started, which may be full of downloads.
    /// </summary>
    public static string? FindProgram(string name) =>
        (Environment.GetEnvironmentVariable("PATH") ?? "").Split(Path.PathSeparator).Where(Path.IsPathFullyQualified)
            .Select(folder => Path.Combine(folder, OperatingSystem.IsWindows() ? name + ".exe" : name)).FirstOrDefault(File.Exists);

    private static void ShowInBrowser(string address)
    {
        // One argument that no command line ever sees: an address can hold whatever a shell would act on.
        string opener = OperatingSystem.IsMacOS() ? "open" : "xdg-open";
        try
        {
            ProcessStartInfo start = OperatingSystem.IsWindows() ? new(address) { UseShellExecute = true }
                : new(FindProgram(opener) ?? throw new Win32Exception("There is no " + opener + ".")) { ArgumentList = { address } };
            Process.Start(start)?.Dispose();
        }
        catch (Win32Exception e) { Log.Warn("No browser for " + address + ": " + e.Message); }
    }
}
