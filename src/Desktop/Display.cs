using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>The screen of the machine. Without one the window library ends the whole process.</summary>
internal static class Display
{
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

    [DllImport("libX11.so.6")]
    private static extern nint XOpenDisplay(nint name);

    [DllImport("libX11.so.6")]
    private static extern int XCloseDisplay(nint display);
}
