using Game;
using Varnel.Base;

namespace Bench;

/// <summary>What the runner's moves, questions and looks cost a frame at top speed, beside a figure that is only pushed along.</summary>
internal sealed class Runner : IMeasurement
{
    private const int Frames = 240, Rounds = 12, TopStep = 5;
    private const double MostMilliseconds = 0.3;
    private const float Frame = 1 / 60f;

    public bool Run()
    {
        using EngineHost host = GameHost.OpenRun(seed: 1, Frame);
        Settings.Features!.Immortal = true;
        MainBase.UserDataInstance.setFlag(SaveFlagId.FirstCollisionDone, true);
        GameStateFlags.SetRunStatistic(StatId.SpeedIncreaseCount, TopStep);
        MainCharacterController character = LevelController.instance!.MainCharacterController;
        while (!character.BasicRunner.Enabled) host.Frame(Frame);
        for (int i = 0; i < 300; i++) host.Frame(Frame);

        float from = character.MyTransform.Position.Z;
        (double running, long bytes) = Measure(host, frame => Move(character.BasicRunner, frame));
        float step = (character.MyTransform.Position.Z - from) / (Frames * Rounds);
        character.DisableAllControllers();
        (double pushed, _) = Measure(host, _ => character.MyTransform.Position += new Vector3(0, 0, step));

        return Measurements.Tell(running - pushed < MostMilliseconds && bytes == 0 && step > 0.3f, $"""
            {running - pushed:0.000} ms of a frame's {running:0.000} (at most {MostMilliseconds}) at {step / Frame:0} units a second, {bytes} bytes allocated (none allowed)
            """);
    }

    private static void Move(BasicRunnerController runner, int frame)
    {
        switch (frame % 120)
        {
            case 0: runner.MoveLeft(1); break;
            case 30: runner.Jump(1); break;
            case 60: runner.MoveRight(1); break;
            case 90: runner.Slide(1); break;
        }
    }

    /// <summary>
    /// Milliseconds of a frame in the best round, and the most bytes that three of four frames allocate. Coins and hits come in the others.
    /// </summary>
    private static (double, long) Measure(EngineHost host, Action<int> before)
    {
        List<long> bytes = new(Rounds * Frames);
        (double milliseconds, _, _) = SteadyFrames.Best(Rounds, Frames, frame =>
        {
            long allocated = GC.GetAllocatedBytesForCurrentThread();
            before(frame);
            host.Frame(Frame);
            bytes.Add(GC.GetAllocatedBytesForCurrentThread() - allocated);
        });
        bytes.Sort();
        return (milliseconds, bytes[bytes.Count * 3 / 4]);
    }
}
