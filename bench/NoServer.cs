using System.Diagnostics;
using Game;
using Varnel.Base;
using Varnel.Skills;

namespace Bench;

/// <summary>What the network costs a player whose game finds no server: single frames in which it tries, and all others.</summary>
internal sealed class NoServer : IMeasurement
{
    private const double MostMicroseconds = 100;
    private const int Tries = 15;

    public bool Run()
    {
        HostOptions options = new() { Content = new MemorySource(), Types = [typeof(NetworkClient).Assembly], TestClock = false };
        using EngineHost host = new(options);
        new Node("Settings").Add<Settings>().featuresAsset = new FeatureOnOff { networking = true };
        Main main = new Node("Main").Add<Main>();
        main.skillExecuter = main.skillExecuterNoKill = main.Node.Add<SkillExecuter>();
        Node network = new("Network");
        NetworkClient client = network.Add<NetworkClient>();
        PacketHandler handler = network.Add<PacketHandler>();
        client.packetHandler = handler;
        handler.startConnecting();

        List<double> with = [], without = [];
        while (with.Count < Tries)
        {
            // No pause between tries.
            long lastTry = LoadBalancerClient.ticksLastTry = 0, start = Stopwatch.GetTimestamp();
            host.Frame(1 / 60f);
            double micros = Stopwatch.GetElapsedTime(start).TotalMicroseconds;
            (LoadBalancerClient.ticksLastTry != lastTry ? with : without).Add(micros);
            Thread.Sleep(1);
        }
        // The best frame tells what the code costs; the median also what else the machine does.
        return Measurements.Tell(with.Min() < MostMicroseconds && Median(without) < MostMicroseconds,
            $"a frame with a try {with.Min():0.0} µs, median {Median(with):0.0} (at most {MostMicroseconds}); without {Median(without):0.0}");
    }

    private static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);
}
