using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>The screen of the machine. Where the window library lacks something, it takes the whole process with it.</summary>
internal static unsafe class Display
{
    /// <summary>The library's numbers for a driver without OpenGL, without its version 3.3, and without a picture of that kind.</summary>
    private static readonly string[] DriverErrors = ["65542", "65543", "65545"];

    private const uint ErrorSign = 0x10;

    public static bool IsThere
    {
        get
        {
            if (!OperatingSystem.IsLinux()) return true;
            try
            {
                nint display = XOpenDisplay(0);
                if (display != 0) _ = XCloseDisplay(display);
                return display != 0;
            }
            catch (DllNotFoundException) { return false; }
        }
    }

    /// <summary>Opens the program's window. Where the graphics driver can't show one, the program says so and ends.</summary>
    public static void OpenWindow(int width, int height, string title)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
    }

    /// <summary>Says why the game doesn't start: on the terminal, and on Windows, where nobody sees one, in a small window.</summary>
    public static void Explain(string reason)
    {
        Console.Error.WriteLine(reason);
        if (OperatingSystem.IsWindows()) _ = MessageBoxW(0, reason, global::Game.GameInfo.Name, ErrorSign);
    }

    /// <summary>Hears what the library logs: right after such an error it uses the window that it could not make.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* format, sbyte* arguments)
    {
        string text = Logging.GetLogMessage((nint)format, (nint)arguments);
        Console.Error.WriteLine(text);
        if (!text.Contains("GLFW: Error: ", StringComparison.Ordinal) || !Array.Exists(DriverErrors, text.Contains)) return;
        Explain("The game needs a graphics driver with OpenGL 3.3.");
        Environment.Exit(1);
    }

    [DllImport("libX11.so.6")]
    private static extern nint XOpenDisplay(nint name);

    [DllImport("libX11.so.6")]
    private static extern int XCloseDisplay(nint display);

    [DllImport("user32.dll", CharSet = CharSet.Unicode)]
    private static extern int MessageBoxW(nint owner, string text, string title, uint kind);
}
