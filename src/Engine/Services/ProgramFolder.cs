namespace Engine;

/// <summary>
/// The folder in the player's data that belongs to one program. One run holds it at a time, so that a second start
/// cannot write into the first one's files.
/// </summary>
public sealed class ProgramFolder : IDisposable
{
    private readonly FileStream? hold;

    private ProgramFolder(string path, FileStream? hold)
    {
        Path = path;
        this.hold = hold;
    }

    public string Path { get; }

    /// <summary>
    /// Makes the folder when it is missing. Null while another run of the program holds it. Where nothing can be written nobody can
    /// hold it: the program has to tell the player, in its window.
    /// </summary>
    public static ProgramFolder? Open(string program)
    {
        string data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData,
            Environment.SpecialFolderOption.DoNotVerify);
        return OpenAt(System.IO.Path.Combine(data, program));
    }

    internal static ProgramFolder? OpenAt(string path)
    {
        string file = System.IO.Path.Combine(path, "lock");
        try
        {
            Directory.CreateDirectory(path);
            // The system frees the file with the process, however that ends; the file itself stays.
            return new ProgramFolder(path, new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
        }
        catch (IOException e) when (IsHeldByOther(e)) { return null; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warn("Nothing can be stored in " + path + ": " + e.Message);
            return new ProgramFolder(path, null);
        }
    }

    public void Dispose() => hold?.Dispose();

    /// <summary>The number for it differs: Windows 32, Linux 11, macOS 35.</summary>
    private static bool IsHeldByOther(IOException e) => (e.HResult & 0xFFFF) is 32 or 11 or 35;
}
