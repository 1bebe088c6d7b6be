using Game;

namespace WindowBench;

/// <summary>The camera flies along the road at top speed while it is built.</summary>
internal sealed class Road : IMeasurement
{
    private const int Frames = 3000;
    private const float Speed = 40;
    private const double MostOnAverage = 1000 / 60.0, MostInOne = 33;

    public bool Run()
    {
        using EngineHost host = Shown.Open();
        Loading.RunSeed = 7;
        Scenes.Load("builtin/Start.scene");
        while (LevelController.instance.Live()?.InitializeState != 10000) Shown.Draw(Frame);
        LevelController level = LevelController.instance!;
        level.MainCharacterController.DisableAllControllers();
        Node player = level.MainCharacterController.MyTransform;
        double[] took = new double[Frames];
        float counted = 0;
        for (int i = 0; i < Frames; i++)
        {
            player.Position += new Vector3(0, 0, Speed / 60);
            while (counted + 1 <= player.Position.Z)
            {
                counted++;
                level.PlayerMovedForward(1);
            }
            double before = Shown.Worked();
            Shown.Draw(Frame);
            took[i] = Shown.Worked() - before;
        }
        double average = took.Average(), most = took.Max();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"  {average:0.0} ms a frame (at most {MostOnAverage:0.0}), {most:0.0} ms in the longest (at most {MostInOne})"));
        return average <= MostOnAverage && most <= MostInOne;

        void Frame() => host.Frame(1 / 60f);
    }
}
