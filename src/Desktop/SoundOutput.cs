using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>The sound card. It asks the mixer for samples on a thread of its own.</summary>
internal sealed unsafe class SoundOutput : ISoundOutput, ISoundDecoder
{
    /// <summary>The mixer that is heard. The library passes nothing to its callback that could tell.</summary>
    internal static SoundMixer? Playing { get; set; }

    /// <summary>What the library leaves of a stream that stands in the middle between left and right.</summary>
    private const float MiddleLevel = 0.6875f;

    private AudioStream stream;

    public bool Start(SoundMixer mixer)
    {
        OpenDevice();
        if (!Raylib.IsAudioDeviceReady()) return false;
        Playing = mixer;
        stream = Raylib.LoadAudioStream(SoundMixer.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.SetAudioStreamVolume(stream, 1 / MiddleLevel);
        Raylib.PlayAudioStream(stream);
        return true;
    }

    public void Stop()
    {
        if (!Raylib.IsAudioDeviceReady()) return;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
        Playing = null;
    }

    public float[]? Decode(byte[] file, out int channels, out int rate)
    {
        (channels, rate) = (0, 0);
        Wave wave = Raylib.LoadWaveFromMemory(".mp3", file);
        if (!Raylib.IsWaveValid(wave)) return null;
        (channels, rate) = ((int)wave.Channels, (int)wave.SampleRate);
        float* samples = Raylib.LoadWaveSamples(wave);
        // What the library calls samples here are moments with one for each channel.
        float[] copy = new ReadOnlySpan<float>(samples, (int)(wave.SampleCount * wave.Channels)).ToArray();
        Raylib.UnloadWaveSamples(samples);
        Raylib.UnloadWave(wave);
        return copy;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(void* buffer, uint frames) => Fill(new Span<float>(buffer, (int)frames * 2));

    /// <summary>Above this thread nobody catches what is thrown, and it would end the program.</summary>
    internal static void Fill(Span<float> samples)
    {
        try { Playing?.Mix(samples); }
        catch (Exception e)
        {
            Playing = null;
            samples.Clear();
            Log.Exception(e, "the sound card's question for samples; from here on it gets none");
        }
    }

    /// <summary>Linux's sound library writes a page of errors where there is no card. What became of it is told in a line.</summary>
    private static void OpenDevice()
    {
        bool quiet = OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out _);
        if (quiet) _ = snd_lib_error_set_handler(&Ignore);
        Raylib.InitAudioDevice();
        if (quiet) _ = snd_lib_error_set_handler(null);
    }

    /// <summary>Hears what the library logs. The text's own arguments follow, and are left alone.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore(byte* file, int line, byte* function, int error, byte* text) { }

    [DllImport("libasound.so.2")]
    private static extern int snd_lib_error_set_handler(delegate* unmanaged[Cdecl]<byte*, int, byte*, int, byte*, void> handler);
}
