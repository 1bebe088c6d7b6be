/*
 * Puts load on the machine or changes how much it has to draw and log. Each customGUI method draws
 * one entry, acts on a press within the same call and passes the room it used to advanceLayout.
 * The garbage and memory entries keep their lists in the button's customData, so what they
 * allocate stays reachable between calls. The button's customInt means something else in each
 * entry: the number of the last text, a mask of log levels, or the kilobytes held.
 */
namespace Game;

// Entries that change what the machine has to do.
public sealed partial class DebugWindow
{
    private const int TextsAtOnce = 10_000, Kilobyte = 1024, Megabyte = 1024 * Kilobyte, PageSize = 4096;

    private void customGUI_AntiAliasing(DebugButton button)
    {
        if (Button(80, 40, "0")) Screen.Smoothing = 0;
        if (Button(125, 40, "2")) Screen.Smoothing = 2;
        if (Button(170, 40, "4")) Screen.Smoothing = 4;
        if (Button(215, 40, "8")) Screen.Smoothing = 8;
        // The number of the label reaches over the first button.
        Label(0, 80, "AntiAliasing " + ByteOrderUtil.IntToText(Screen.Smoothing));
        advanceLayout(260, rowHeight);
    }

    private void customGUI_Resolution(DebugButton button)
    {
        Label(0, 125, "resolution " + ByteOrderUtil.IntToText(Screen.Width) + ", " + ByteOrderUtil.IntToText(Screen.Height));
        // This button has no effect. It was meant to list the screen's resolutions, but the picture here takes any.
        Button(125, 50, "debug");
        // The two factors undo each other apart from rounding: a width of 1000 goes to 667, then
        // to 1000.5, which rounds to the even 1000.
        if (Button(180, 30, "-")) ScaleResolution(1 / 1.5f);
        if (Button(215, 30, "+")) ScaleResolution(1.5f);
        advanceLayout(250, rowHeight);
    }

    private static void ScaleResolution(float factor) => InputHandler.instance.Live()?
        .SetScreenResolution((int)MathF.Round(Screen.Width * factor), (int)MathF.Round(Screen.Height * factor));

    private void customGUI_Garbage(DebugButton button)
    {
        List<string?> texts = (List<string?>)(button.customData ??= new List<string?>(TextsAtOnce));
        // Holes keep their place in the list and are counted too, so 20,000 entries show as 20k
        // whichever button added them.
        Label(0, 100, "GC " + ByteOrderUtil.IntToText(texts.Count / 1000) + "k");
        if (Button(75, 50, "+10k")) AddTexts();
        if (Button(130, 70, "+10k hol"))
        {
            int first = texts.Count;
            AddTexts();
            // Drops some of the texts just added, which leaves gaps between living ones once they
            // are collected. Entries of earlier presses are not touched, and the last new text is
            // kept.
            for (int i = first; i < texts.Count - 1; i += Rng.Shared.Range(1, 3)) texts[i] = null;
        }
        if (Button(205, 100, "run gc")) GC.Collect();
        advanceLayout(310, rowHeight);

        void AddTexts()
        {
            // customInt goes on counting over all presses, so no two texts end in the same number
            // until it overflows.
            for (int i = 0; i < TextsAtOnce; i++)
                texts.Add("dummy " + new string(' ', Rng.Shared.Range(2, 15)) + ByteOrderUtil.IntToText(++button.customInt));
        }
    }

    private void customGUI_DetailLevels(DebugButton button)
    {
        if (Settings.Features.Live() is not { } features) return;
        if (Button(0, 120, button.text))
        {
            button.Expanded = !button.Expanded;
            // The mask is copied from the features only on unfolding; the presses below then work
            // on this copy.
            if (button.Expanded) button.customInt = features.detailedDebugLevels;
        }
        float y = 0;
        // Taken after the copy above, so that unfolding alone does not count as a change and
        // writes nothing back.
        int before = button.customInt;
        // Each level is one bit and the shift goes to the next. A press flips just that bit: 4
        // pressed in a mask of 5 leaves 1.
        if (button.Expanded)
            for (GameLogLevel level = GameLogLevel.DLevel1; level <= GameLogLevel.DInputs; level = (GameLogLevel)((int)level << 1))
            {
                y += rowHeight;
                string text = level + (Tools.flagCheck(button.customInt, (int)level) ? " True" : " False");
                if (Button(Indent, 120, text, y)) button.customInt ^= (int)level;
            }
        if (button.customInt != before) features.detailedDebugLevels = button.customInt;
        advanceLayout(button.Expanded ? 30 : 125, y + rowHeight);
    }

    private void customGUI_Memory(DebugButton button)
    {
        List<byte[]> blocks = (List<byte[]>)(button.customData ??= new List<byte[]>(10));
        // Widened to long before multiplying, because from 2,097,152 kilobytes on the bytes no
        // longer fit an int.
        Label(0, 130, "Memory " + Tools.bytesToHumanReadable((long)button.customInt * Kilobyte, 1));
        if (Button(135, 50, "+1M")) allocateMemoryBlock(button, blocks, 1);
        if (Button(190, 50, "+10M")) allocateMemoryBlock(button, blocks, 10);
        if (Button(245, 50, "+100M")) allocateMemoryBlock(button, blocks, 100);
        // Block 0 is only the seed, so there is something to touch from the second block on. With
        // 2048 kilobytes held and a frame of 0.016 seconds, 33 kilobytes are asked for, which
        // makes 9 writes.
        if (blocks.Count >= 2) KeepInUse(blocks, (int)MathF.Ceiling(MainBase.unscaledDeltaTime * button.customInt));
        advanceLayout(310, rowHeight);
    }

    /// <summary>The contents of the block are such that no system can hold them in less.</summary>
    private static void allocateMemoryBlock(DebugButton button, List<byte[]> blocks, int megabytes)
    {
        try
        {
            // The first press also creates the seed block of one megabyte and counts it, so "+1M"
            // on an empty list leaves 2048 in customInt.
            if (blocks.Count == 0)
            {
                byte[] first = new byte[Megabyte];
                int value = Rng.Shared.Range(1, 255), step = Rng.Shared.Range(1, 12_345);
                for (int i = 0; i < first.Length; i++) first[i] = (byte)(value = (value + step + i) % 256);
                blocks.Add(first);
                button.customInt += Kilobyte;
            }
            byte[] seed = blocks[0], block = new byte[megabytes * Megabyte];
            for (int i = 0; i < block.Length; i++)
            {
                ref byte from = ref seed[i % seed.Length];
                block[i] = from;
                // The seed byte is changed right after it is copied, so that a block longer than
                // the seed does not simply repeat it. With customInt at 1024, a 10 read at i = 1
                // becomes 11, as only the low eight bits stay.
                from = (byte)(button.customInt + from + i);
            }
            blocks.Add(block);
            // Counted only after the block is in the list. If the allocation fails, the press has
            // no further effect and the number still matches the blocks held.
            button.customInt += megabytes * Kilobyte;
        }
        catch (OutOfMemoryException) { }
    }

    /// <summary>Writes into one page after the other, so that all of them are touched once a second.</summary>
    private static void KeepInUse(List<byte[]> blocks, int kilobytes)
    {
        byte[] seed = blocks[0];
        // Needs at least two blocks, which the caller checks. The start is random on each call,
        // and block 0 is read but never written.
        int block = Rng.Shared.Range(1, blocks.Count), from = Rng.Shared.Range(0, seed.Length);
        int to = Rng.Shared.Range(0, blocks[block].Length);
        for (long done = 0; done < (long)kilobytes * Kilobyte; done += PageSize)
        {
            blocks[block][to] = seed[from];
            from = (from + 1) % seed.Length;
            to += PageSize;
            if (to < blocks[block].Length) continue;
            // Carries the rest of the step into the next block, and after the last block goes on
            // with block 1.
            to -= blocks[block].Length;
            if (++block == blocks.Count) block = 1;
        }
    }
}
