namespace Game;

public sealed partial class LevelController
{
    /// <summary>By <see cref="RandomStream"/>; there once the level's data is.</summary>
    public MTRandom[] randGens { get; set; } = [];

    /// <summary>The same seed brings the same road. A run that is given none draws one, so that it can be repeated.</summary>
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

    /// <summary>Both ends included.</summary>
    public static int RandomInt(int a, int b, RandomStream stream) => instance!.randGens[(int)stream].RangeInclusive(a, b);
    /// <summary>From 0 to 1, both included.</summary>
    public static float RandomFloat(RandomStream stream) => (float)(instance!.randGens[(int)stream].NextUInt() / 4294967295.0);

    /// <summary>Not one of the level's own: two runs on the same road differ in it.</summary>
    public static Lane GetRandomLane() => (Lane)Rng.Shared.Range(-1, 2);
    public static Lane GetRandomLane(RandomStream stream) => (Lane)(RandomInt(0, 2, stream) - 1);
}
