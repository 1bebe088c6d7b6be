/*
 * Renders a recipe into one array of interleaved samples. Play adds the layers and then the notes
 * of the tracks to one buffer for each channel, lets the echoes run over it, folds the tail of a
 * loop back and joins the channels at their final loudness. Make renders a single layer, and Add
 * puts the result in its place. Seeds and turns count up in the order of rendering, so changing
 * that order changes how noises and plucked strings sound.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Works out the samples of a recipe.</summary>
internal sealed class Synthesizer(SoundRecipe recipe, int frames, int channels)
{
    /// <summary>Curves are asked once in so many samples.</summary>
    private const int Stretch = 32;
    private const float Rate = SoundMixer.Rate, Quiet = 0.001f, EdgeSeconds = 0.003f, Highest = 0.95f;

    /// <summary>Music repeats its notes. What has some chance in it sounds in so many ways by turns, or it would rattle.</summary>
    private const int Ways = 4;

    /// <summary>
    /// A note's gain and pan are not in the key, because Add applies them to the finished samples.
    /// </summary>
    private readonly Dictionary<(SoundLayer Layer, float Pitch, float Length, int Way), float[]> notes = [];
    private float[][] sound = [];
    private uint seed;
    private int turn;

    public float[] Play()
    {
        sound = [.. Enumerable.Range(0, channels).Select(_ => new float[frames + Tail()])];
        foreach (SoundLayer layer in recipe.Layers) Play(layer);
        foreach (SoundTrack track in recipe.Tracks)
            foreach (SoundNote note in track.Notes)
                foreach (SoundLayer layer in track.Voice) Play(layer, note, track);
        // Echoes come before folding, so that those sounding past the end of a loop also return at
        // its beginning. Join comes last, since both steps change the peak.
        Echo();
        Fold();
        return Join();
    }

    private void Play(SoundLayer layer)
    {
        // A layer whose gain does not end at 0 has an endless End, so the recipe's length limits
        // it.
        float length = Math.Min(recipe.Length - layer.At, layer.End);
        bool goesRound = recipe.Loop && layer.At + layer.End > recipe.Length;
        // In a loop, what still sounds at the end fades out over its own beginning, which fades in.
        float blend = goesRound ? Blend() : 0;
        Add(Make(layer, 1, length, blend, blend), layer.At, 1, 1);
    }

    private void Play(SoundLayer layer, SoundNote note, SoundTrack track)
    {
        float gain = note.Gain * track.Gain;
        // Equal power on both sides: a voice is as loud wherever it stands.
        (float right, float left) = MathF.SinCos((track.Pan + 1) * MathF.PI / 4);
        // The root of 2 makes up for the middle, where both sides get 0.707: a centred voice has
        // the plain gain on each side, as in mono.
        float level = channels == 1 ? gain : gain * MathF.Sqrt(2);
        int way = layer.Wave is SoundWave.Noise or SoundWave.Pluck ? turn++ % Ways : 0;
        // The reference points into the dictionary and holds only while nothing is added to it, so
        // Make must not touch the notes.
        ref float[]? samples = ref CollectionsMarshal.GetValueRefOrAddDefault(notes, (layer, note.Pitch, note.Length, way), out _);
        samples ??= Make(layer, note.Pitch, note.Length, 0, layer.Release);
        Add(samples, note.At + layer.At, channels == 1 ? level : level * left, level * right);
    }

    /// <summary>A layer that lasts for some seconds and takes some more to fade out.</summary>
    private float[] Make(SoundLayer layer, float note, float length, float fadeIn, float fadeOut)
    {
        float[] samples = new float[Math.Max((int)(Math.Min(length + fadeOut, layer.End) * Rate), 0)];
        Oscillator wave = Oscillator.Of(layer.Wave, layer.Pitch.At(0) * note, ++seed);
        SoundFilter band = default, cut = default;
        float gain = GainAt(0), louder = 1;
        for (int done = 0; done < samples.Length; done += Stretch)
        {
            int now = Math.Min(Stretch, samples.Length - done);
            // Pitch stays fixed for a stretch, but gain moves in a straight line to its value at
            // the end: from 0.2 to 0.52 in 32 samples it grows by 0.01 each. Starting from the
            // gain actually reached keeps rounding errors from adding up.
            float time = done / Rate, pitch = layer.Pitch.At(time) * note, change = (GainAt((done + now) / Rate) - gain) / now;
            if (layer.Band?.At(time) is { } middle)
            {
                band.Tune(middle, layer.Q);
                // Around 1000 hertz with a Q of 10 about 157 of 22050 hertz remain, so the noise
                // is raised by the root of 140, nearly 12 times.
                if (layer.Wave == SoundWave.Noise) louder = Loudness(middle, layer.Q);
            }
            // A Q of 1 thus gives the low-pass 0.707, the sharpest edge without a peak.
            if (layer.Cut?.At(time) is { } edge) cut.Tune(edge, layer.Q * 0.707f);
            foreach (ref float sample in samples.AsSpan(done, now))
            {
                sample = wave.Next(pitch);
                if (layer.Band is not null) sample = band.Band(sample) * louder;
                if (layer.Cut is not null) sample = cut.Low(sample);
                sample *= gain += change;
            }
        }
        return samples;

        // Sine in and cosine out keep the power even where the end of a loop lies over its
        // beginning. A fade-in of 0 is never divided by, as no time is below 0.
        float GainAt(float time)
        {
            float level = layer.Gain.At(time);
            if (time < fadeIn) level *= MathF.Sin(time / fadeIn * MathF.PI / 2);
            if (time > length) level *= MathF.Cos(Math.Min((time - length) / fadeOut, 1) * MathF.PI / 2);
            return level;
        }
    }

    private void Add(float[] samples, float start, float left, float right)
    {
        // What runs past the end of the buffer is cut off.
        int from = (int)MathF.Round(start * Rate), count = Math.Min(samples.Length, sound[0].Length - from);
        for (int c = 0; c < channels; c++)
        {
            float level = c == 0 ? left : right;
            Span<float> into = sound[c].AsSpan(from, count);
            for (int i = 0; i < into.Length; i++) into[i] += samples[i] * level;
        }
    }

    /// <summary>A narrow band of a noise is made as loud as the whole was.</summary>
    private static float Loudness(float middle, float q) => MathF.Sqrt(Rate / 2 / Math.Clamp(middle / q * MathF.PI / 2, 20, Rate / 2));

    private void Echo()
    {
        EchoLine[] lines = [.. recipe.Echoes.Select(echo => new EchoLine(echo, channels))];
        if (lines.Length == 0) return;
        Span<float> dry = stackalloc float[channels], heard = stackalloc float[channels];
        for (int i = 0; i < sound[0].Length; i++)
        {
            for (int c = 0; c < channels; c++) dry[c] = heard[c] = sound[c][i];
            foreach (EchoLine line in lines) line.Next(dry, heard);
            for (int c = 0; c < channels; c++) sound[c][i] = heard[c];
        }
    }

    /// <summary>Lays over the beginning of a loop what sounds on after its end.</summary>
    private void Fold()
    {
        // A tail longer than the loop goes round several times: with 100 frames, frame 250 lands
        // on 50.
        if (!recipe.Loop) return;
        foreach (float[] channel in sound)
            for (int i = frames; i < channel.Length; i++) channel[i % frames] += channel[i];
    }

    private float[] Join()
    {
        float[] joined = new float[frames * channels];
        // About 132 frames fade to avoid a click at the end; a loop needs none, as its end runs on
        // into its beginning.
        int edge = recipe.Loop ? 0 : (int)(EdgeSeconds * Rate);
        for (int i = 0; i < frames; i++)
            for (int c = 0; c < channels; c++)
                joined[i * channels + c] = sound[c][i] * (frames - i < edge ? (frames - i) / (float)edge : 1);
        float peak = SoundLevel.Peak(joined), gain = 1;
        // Silence has no level to raise, and the peak is a divisor below.
        if (peak == 0) return joined;
        if (recipe.Loudness is { } wanted) gain = SoundLevel.Gain(wanted - SoundLevel.Of(joined, channels, SoundMixer.Rate));
        // The ceiling goes before the wanted loudness: a peak of 0.5 allows a gain of 1.9 at most.
        gain = Math.Min(gain, Highest / peak);
        foreach (ref float sample in joined.AsSpan()) sample *= gain;
        return joined;
    }

    private float Blend() => Math.Min(recipe.Length / 4, 0.5f);

    /// <summary>Frames after the end that a loop needs for what has not died away.</summary>
    private int Tail()
    {
        if (!recipe.Loop) return 0;
        // Max throws on an empty list, so tracks without notes are left out.
        float notes = recipe.Tracks.Where(track => track.Notes.Count > 0).Select(track =>
            track.Notes.Max(note => note.At + note.Length) + track.Voice.Max(layer => layer.At + layer.Release)).DefaultIfEmpty().Max();
        // Counts the returns until an echo falls to Quiet, and one more: a gain of 0.5 takes about
        // 11 delays. The clamp keeps a gain of 0 out of the logarithm.
        float echo = recipe.Echoes.Select(static echo =>
            echo.Delay * (1 + MathF.Log(Quiet) / MathF.Log(Math.Clamp(echo.Gain, Quiet, 1)))).DefaultIfEmpty().Max();
        return (int)((Math.Max(notes - recipe.Length, Blend()) + echo) * Rate) + 1;
    }
}
