using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Desktop;

/// <summary>Finds the functions of the OpenGL context that the window library has opened and made current.</summary>
internal static unsafe class GlLoader
{
    public static GL Load()
    {
        (string file, string search) = OperatingSystem.IsWindows() ? ("opengl32.dll", "wglGetProcAddress")
            : OperatingSystem.IsMacOS() ? ("/System/Library/Frameworks/OpenGL.framework/OpenGL", "")
            // Some machines have only the second, and the window library is content with it.
            : (NativeLibrary.TryLoad("libGL.so.1", out _) ? "libGL.so.1" : "libGLX.so.0", "glXGetProcAddressARB");
        nint library = NativeLibrary.Load(file);
        var find = search.Length > 0 ? (delegate* unmanaged<byte*, nint>)NativeLibrary.GetExport(library, search) : null;
        return GL.GetApi(name =>
        {
            nint found = 0;
            if (find is not null)
            {
                nint text = Marshal.StringToCoTaskMemUTF8(name);
                found = find((byte*)text);
                Marshal.FreeCoTaskMem(text);
            }
            // The oldest functions are plain exports on some systems.
            return found != 0 || NativeLibrary.TryGetExport(library, name, out found) ? found : 0;
        });
    }
}
