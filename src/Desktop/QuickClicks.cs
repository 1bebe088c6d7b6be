using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>
/// The window library tells only whether the mouse's button is down now: a click that begins and ends within one frame is lost,
/// as most taps on a touchpad are. The X server itself counts each press, and Windows tells each to the window. Elsewhere nothing more
/// is known than before.
/// </summary>
internal sealed unsafe class QuickClicks
{
    private const int AllMasterDevices = 1, RawButtonPress = 15, GenericEvent = 35;

    private readonly nint display;
    private readonly int extension;
    // How often the button went down, as the server told it and as the window library saw it.
    private int told, seen;
    private bool wasDown;

    public QuickClicks()
    {
        try
        {
            if (!OperatingSystem.IsLinux() || (display = XOpenDisplay(0)) == 0) return;
            if (XQueryExtension(display, "XInputExtension", out extension, out _, out _) == 0) extension = 0;
            if (extension == 0) return;
            uint wanted = 1 << RawButtonPress;
            EventMask mask = new() { Device = AllMasterDevices, Length = sizeof(uint), Mask = &wanted };
            _ = XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
            _ = XFlush(display);
        }
        catch (DllNotFoundException) { extension = 0; }
    }

    /// <summary>Whether the left button went down over the window and up again without being seen.</summary>
    public bool Read(bool isDown)
    {
        if (OperatingSystem.IsWindows()) return FindMissed(WindowsMessages.TakePresses(), isDown);
        if (extension == 0) return false;
        int presses = 0;
        while (XPending(display) > 0)
        {
            Event read;
            _ = XNextEvent(display, &read);
            if (read.Type != GenericEvent || read.Extension != extension || XGetEventData(display, &read) == 0) continue;
            if (read.Kind == RawButtonPress && read.Data->Button == 1) presses++;
            XFreeEventData(display, &read);
        }
        return FindMissed(presses, isDown) && Raylib.IsWindowFocused() && Raylib.IsCursorOnScreen();
    }

    /// <summary>The window library may see a press a frame later than it was told here, or a frame earlier.</summary>
    internal bool FindMissed(int presses, bool isDown)
    {
        if (isDown && !wasDown) seen++;
        wasDown = isDown;
        bool missed = told > seen;
        if (missed) seen = told;
        told += presses;
        return missed;
    }

    // The fields of these types lie where the server's library has them in a program of 64 bits.
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct Event
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(32)] public int Extension;
        [FieldOffset(36)] public int Kind;
        [FieldOffset(48)] public RawPress* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    private struct RawPress { [FieldOffset(56)] public int Button; }

    private struct EventMask
    {
        public int Device, Length;
        public uint* Mask;
    }

    [DllImport("libX11.so.6")] private static extern nint XOpenDisplay(nint name);
    [DllImport("libX11.so.6")] private static extern nint XDefaultRootWindow(nint display);
    [DllImport("libX11.so.6")] private static extern int XQueryExtension(nint display, string name, out int code, out int firstEvent, out int firstError);
    [DllImport("libX11.so.6")] private static extern int XPending(nint display);
    [DllImport("libX11.so.6")] private static extern int XFlush(nint display);
    [DllImport("libX11.so.6")] private static extern int XNextEvent(nint display, Event* read);
    [DllImport("libX11.so.6")] private static extern int XGetEventData(nint display, Event* read);
    [DllImport("libX11.so.6")] private static extern void XFreeEventData(nint display, Event* read);
    [DllImport("libXi.so.6")] private static extern int XISelectEvents(nint display, nint window, EventMask* masks, int count);
}
