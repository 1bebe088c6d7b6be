using System.Diagnostics;

namespace SaveSoak;

/// <summary>Kills the saving program at any moment, again and again, and compares what each next start finds.</summary>
internal sealed class Soak(int seed)
{
    private const int LongestSavingMs = 60, LongestStartMs = 400;

    private readonly string folder = Directory.CreateTempSubdirectory("savesoak-").FullName;
    private readonly Random random = new(seed);
    private int saved, insideWrites, duringStarts;

    public int Run(int rounds)
    {
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{rounds} rounds, seed {seed}"));
        for (int round = 1; round <= rounds; round++)
        {
            if (Round() is not { } fault) continue;
            Console.WriteLine(fault + " The files are in " + folder);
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
        ProcessStartInfo start = new(Environment.ProcessPath!, ["save", folder]) { RedirectStandardOutput = true };
        using Process program = Process.Start(start)!;
        if (killStart) Thread.Sleep(random.Next(LongestStartMs));
        else
        {
            if (program.StandardOutput.ReadLine() is not { } first) return "The program did not start.";
            if (Check(first) is { } fault)
            {
                // Left alone it would save for ever, over the files that show the fault.
                program.Kill();
                return fault;
            }
            Thread.Sleep(random.Next(LongestSavingMs));
        }
        if (program.HasExited) return "The program ended by itself.";
        program.Kill();
        while (program.StandardOutput.ReadLine() is { } line)
            if (Check(line) is { } fault) return fault;
        program.WaitForExit();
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
