using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>The sound card. It asks the mixer for samples on a thread of its own.</summary>
internal sealed unsafe class SoundOutput : ISoundOutput, ISoundDecoder
{
    // The library passes nothing to its callback that could tell for whom it is.
    private static SoundMixer? playing;

    /// <summary>What the library leaves of a stream that stands in the middle between left and right.</summary>
    private const float MiddleLevel = 0.6875f;

    private AudioStream stream;

    public bool Start(SoundMixer mixer)
    {
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady()) return false;
        playing = mixer;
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
        playing = null;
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
    private static void Fill(void* buffer, uint frames) => playing?.Mix(new Span<float>(buffer, (int)frames * 2));
}
