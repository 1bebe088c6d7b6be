using Game;

namespace Bench;

/// <summary>
/// Plays at random, in all places and in the menu, compares each frame with the one before, and tells what leapt, popped up or vanished.
/// "leaps 20" plays for 20 minutes; "leaps 5 12" plays the five minutes of seed 12 again, for whoever wants to see why.
/// </summary>
internal sealed class Leaps : IMeasurement
{
    public const float Frame = 1 / 60f;
    /// <summary>Minutes that one player plays.</summary>
    private const int MinutesEach = 5;
    /// <summary>Leaps of everything, and of the runner himself: he is what a player looks at.</summary>
    private const float MostAMinute = 0.2f, MostOfRunner = 0.1f;

    private int minutes = 30;
    private int seed = 1;

    public int[] Numbers
    {
        set
        {
            if (value.Length > 0) minutes = value[0];
            if (value.Length > 1) seed = value[1];
        }
    }

    public bool Run()
    {
        List<Leap> found = [];
        int[] chases = FindChases();
        int runs = 0;
        for (int left = minutes; left > 0; left -= MinutesEach) runs += Play(seed++, Math.Min(left, MinutesEach), chases, found);
        foreach (IGrouping<string, Leap> same in found.GroupBy(static leap => leap.What).OrderByDescending(static same => same.Count()))
        {
            Console.WriteLine($"  {same.Count()} x {same.Key}");
            foreach (Leap leap in same.OrderByDescending(static leap => leap.Size).Take(3))
                Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"      {leap.Size:0.00} at seed {leap.Seed}, second {leap.Second:0.00}: {leap.Where}"));
        }
        float aMinute = (float)found.Count / minutes;
        float ofRunner = (float)found.Count(static leap => leap.What.StartsWith("runner", StringComparison.Ordinal)) / minutes;
        return Measurements.Tell(runs > 0 && aMinute <= MostAMinute && ofRunner <= MostOfRunner,
            $"{aMinute:0.0} a minute (at most {MostAMinute}), of the runner {ofRunner:0.00} (at most {MostOfRunner}), in {runs} runs");
    }

    /// <summary>The missions in which somebody runs ahead on the road.</summary>
    private static int[] FindChases()
    {
        using EngineHost host = GameHost.OpenRun(seed: 1, Frame);
        Mission[] missions = ResLoad.instance!.missionsAsset.Missions;
        return [.. Enumerable.Range(0, missions.Length).Where(i =>
            missions[i].MissionGoal is MissionGoal.Run_Catch_Ferret or MissionGoal.Run_Catch_Ferret_Money_Sack)];
    }

    /// <returns>The number of runs.</returns>
    private static int Play(int seed, int minutes, int[] chases, List<Leap> found)
    {
        RandomPlayer player = new(seed);
        using EngineHost host = GameHost.Open(player: player, seed: seed);
        // Every other player begins with a chase: the story would hardly bring him to one.
        if (seed % 2 == 0) (Loading.RunSeed, Loading.RunMission) = ((uint)seed, chases[seed / 2 % chases.Length]);
        Scenes.Load("builtin/Start.scene");
        new Node("Regular") { Persistent = true }.Add<Game.Tests.Regular>();
        Picture picture = new(seed, found);
        for (int frame = 0; frame < minutes * 60 / Frame && !host.QuitRequested; frame++)
        {
            host.Frame(Frame);
            picture.Compare(frame * Frame);
            WayIntoRun.Look(picture.Note);
            foreach (Exception error in host.Errors) picture.Note(error.GetType().Name + ": " + error.Message, 0);
        }
        return player.Runs;
    }
}
