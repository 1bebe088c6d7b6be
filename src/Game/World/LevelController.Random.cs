namespace Game;

public sealed partial class LevelController
{
    /// <summary>The level's own generators, by <see cref="RandomStream"/>; there once the level's data is.</summary>
    public MTRandom[] randGens { get; set; } = [];

    /// <summary>Makes the generators. The same seed brings the same road; a run without one draws it, so that it can be repeated.</summary>
    internal void SeedRandomStreams()
    {
        Main main = Main.instance!;
        if (main.LevelGenerationSeed == 0)
        {
            uint seconds = (uint)Tools.getSecondsSinceEpoch();
            uint max = Settings.Features!.LevelGenerationSeedMax;
            main.LevelGenerationSeed = max == 0 ? seconds : seconds % max;
        }
        randGens = new MTRandom[(int)RandomStream.COUNT];
        for (uint i = 0; i < randGens.Length; i++) randGens[i] = new MTRandom(main.LevelGenerationSeed + i);
    }

    /// <summary>A number from a to b, both included.</summary>
    public static int RandomInt(int a, int b, RandomStream stream) => instance!.randGens[(int)stream].RangeInclusive(a, b);
    /// <summary>A number from 0 to 1, both included.</summary>
    public static float RandomFloat(RandomStream stream) => (float)(instance!.randGens[(int)stream].NextUInt() / 4294967295.0);

    /// <summary>A lane that the level's seed doesn't decide: two runs on the same road differ in it.</summary>
    public static Lane GetRandomLane() => (Lane)Rng.Shared.Range(-1, 2);
    public static Lane GetRandomLane(RandomStream stream) => (Lane)(RandomInt(0, 2, stream) - 1);
}
