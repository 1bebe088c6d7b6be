using System.Diagnostics;

namespace SaveSoak;

/// <summary>Kills a program that saves at any moment, again and again, and compares what each next start finds.</summary>
internal sealed class Soak(string program, int seed)
{
    private readonly string folder = Directory.CreateTempSubdirectory("savesoak-").FullName;
    private readonly Random random = new(seed);
    private int saved, insideWrites, duringStarts;

    /// <summary>How long the program lives at most, after it has started or altogether.</summary>
    public required int LongestLifeMs { get; init; }
    public required int LongestStartMs { get; init; }

    public int Run(int rounds)
    {
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{program}: {rounds} rounds, seed {seed}"));
        for (int round = 1; round <= rounds; round++)
        {
            if (Round() is not { } fault) continue;
            Console.WriteLine("! " + fault + " The files are in " + folder);
            return 1;
        }
        Directory.Delete(folder, recursive: true);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"Killed {rounds} times, {insideWrites} inside a write and {duringStarts} during the start. {saved} saves, none lost."));
        return 0;
    }

    /// <summary>One life of the program; what was wrong with it, or null.</summary>
    private string? Round()
    {
        bool killStart = random.Next(8) == 0;
        ProcessStartInfo start = new(Environment.ProcessPath!, [program, folder]) { RedirectStandardOutput = true };
        using Process running = Process.Start(start)!;
        if (killStart) Thread.Sleep(random.Next(LongestStartMs));
        else
        {
            if (running.StandardOutput.ReadLine() is not { } first) return "The program did not start.";
            if (Check(first) is { } fault)
            {
                // Left alone it would save for ever, over the files that show the fault.
                running.Kill();
                return fault;
            }
            Thread.Sleep(random.Next(LongestLifeMs));
        }
        if (running.HasExited) return "The program ended by itself.";
        running.Kill();
        while (running.StandardOutput.ReadLine() is { } line)
            if (Check(line) is { } fault) return fault;
        running.WaitForExit();
        if (killStart) duringStarts++;
        if (File.Exists(Path.Combine(folder, GameInfo.Name + ".sqlite-journal"))) insideWrites++;
        return null;
    }

    private string? Check(string line)
    {
        if (line.Split(' ') is not [string what, string text, "."]) return null;
        int number = int.Parse(text, CultureInfo.InvariantCulture);
        // The next save may have been complete before the program could say so.
        if (what == "read" && number != saved && number != saved + 1)
            return string.Create(CultureInfo.InvariantCulture, $"Save {saved} was complete, but the next start found {number}.");
        saved = number;
        return null;
    }
}
