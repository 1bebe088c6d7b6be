/*
 * Fills the scene with five pieces of 30 units from prefabs, then switches off what would spoil a
 * comparison of two render loops. Renderers keeps the world-material renderers, which the bare
 * loop draws too. A host must be open first, since content and default material come from its
 * current state.
 */
namespace WindowBench;

/// <summary>A street of blocks of colour as a run shows it: 150 units of houses, props, obstacles and coins.</summary>
internal sealed class Street
{
    private const string Pieces = "resources/Prefabs/EngineCheck/";
    private const string Crate = "resources/Prefabs/LaneObjects/Obstacles/MiniScene/Shared/Obstacle_H1/01.prefab";

    public Street()
    {
        for (int piece = 0; piece < 5; piece++)
        {
            float z = piece * 30 - 12;
            Put(Pieces + "Ground.prefab", new Vector3(0, 0, z));
            for (int i = 0; i < 5; i++)
            {
                int right = i % 2;
                // Even houses stand at x = -10.7, odd ones at 10.7 and turned by 180 degrees to
                // face the street.
                Node house = Put(Pieces + "House.prefab", new Vector3(10.7f * (right * 2 - 1), 0, z + 4 + i * 6));
                house.LocalEuler = new Vector3(0, right * 180, 0);
            }
            for (int i = 0; i < 3; i++) Put(Pieces + "Tree.prefab", new Vector3(-5.6f, 0.1f, z + 2 + i * 10));
            for (int i = 0; i < 6; i++) Put(Pieces + "Lamp.prefab", new Vector3(5.2f, 0.1f, z + 4 + i * 5));
            // i * 2 % 3 - 1 runs -1, 1, 0, so crates go left, right, middle.
            for (int i = 0; i < 9; i++) Put(Crate, new Vector3((i * 2 % 3 - 1) * 2.5f, 0, z + 14 + i * 3.3f));
            for (int i = 0; i < 36; i++) Put(Pieces + "Coin.prefab", new Vector3((piece % 3 - 1) * 2.5f, 0.9f, z + 14 + i * 0.8f));
        }
        // The obstacles want a run around them.
        List<global::Game.LaneObject> obstacles = [];
        // This has to happen before the first frame updates the obstacles.
        Scenes.All(obstacles);
        foreach (global::Game.LaneObject obstacle in obstacles) obstacle.Enabled = false;
        // Only what both loops draw alike.
        List<MeshRenderer> all = [];
        Scenes.All(all);
        // The search covers all loaded scenes, so renderers from elsewhere are sorted out as well.
        foreach (MeshRenderer renderer in all)
            if (renderer.SharedMaterial == Material) Renderers.Add(renderer);
            else renderer.Enabled = false;
    }

    public static Material Material => DrawnFrame.Current.Defaults.World;

    public List<MeshRenderer> Renderers { get; } = [];

    public int Triangles => Renderers.Sum(renderer => renderer.Node.Get<MeshFilter>()!.Mesh!.Indices().Length / 3);

    private static Node Put(string template, Vector3 at)
    {
        // Places a copy, so the loaded prefab keeps its own position.
        Node node = ((Node)ContentStore.Current.Load(template, typeof(Node))!).Copy();
        node.Position = at;
        return node;
    }
}
