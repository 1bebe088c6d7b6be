namespace Desktop;

internal static class Program
{
    private static int Main(string[] args)
    {
        Console.Error.WriteLine("The window is not there yet.");
        return args.Length;
    }
}
