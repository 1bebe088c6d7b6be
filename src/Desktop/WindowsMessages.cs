using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>What Windows tells the game's window and the window library keeps to itself.</summary>
internal static unsafe class WindowsMessages
{
    private const uint EndSession = 0x16, LeftButtonDown = 0x201;
    private const int Procedure = -4;

    private static Action? end;
    private static nint library;
    private static int presses;

    /// <param name="onEnd">Called when the user logs off or shuts down. Windows ends the process as soon as it returns.</param>
    public static void Hear(Action onEnd)
    {
        end = onEnd;
        delegate* unmanaged[Stdcall]<nint, uint, nint, nint, nint> own = &Take;
        library = SetWindowLongPtrW((nint)Raylib.GetWindowHandle(), Procedure, (nint)own);
    }

    /// <summary>How often the left button has gone down since the last call.</summary>
    public static int TakePresses()
    {
        int taken = presses;
        presses = 0;
        return taken;
    }

    /// <summary>Called while the library reads the window's events, between two frames.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvStdcall)])]
    private static nint Take(nint window, uint message, nint first, nint second)
    {
        if (message == LeftButtonDown) presses++;
        // Another program may have stopped the end: then the first value is 0.
        if (message == EndSession && first != 0) end?.Invoke();
        return CallWindowProcW(library, window, message, first, second);
    }

    [DllImport("user32.dll")]
    private static extern nint SetWindowLongPtrW(nint window, int index, nint value);

    [DllImport("user32.dll")]
    private static extern nint CallWindowProcW(nint procedure, nint window, uint message, nint first, nint second);
}
