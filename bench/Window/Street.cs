namespace WindowBench;

/// <summary>A street of blocks of colour, as a run shows it: houses, props, obstacles, coins and a figure.</summary>
internal sealed class Street(Material material)
{
    private static readonly Color Road = Color.Parse("#C9805E"), Kerb = Color.Parse("#F3E3C3"), Ink = Color.Parse("#1E2440");
    private static readonly Color Cream = Color.Parse("#FFF4DC"), Sun = Color.Parse("#FFC83D"), Teal = Color.Parse("#2E8C8A");
    private static readonly Color Coral = Color.Parse("#FF6B57"), Leaf = Color.Parse("#5FB760"), Grass = Color.Parse("#8CBF6A");
    private static readonly Color[] Walls = [Color.Parse("#F7E6C8"), Color.Parse("#F2C9A0"), Color.Parse("#E9D3B4"), Color.Parse("#F5D7B0")];

    private readonly Random random = new(7);

    public int Triangles { get; private set; }
    public int Drawings { get; private set; }

    public void Build(int blocks)
    {
        for (int i = 0; i < blocks; i++)
        {
            float z = i * 30 - 15;
            Ground(z);
            for (int house = 0; house < 4; house++)
            {
                House(-1, z + house * 7.5f);
                House(1, z + house * 7.5f);
            }
            for (int prop = 0; prop < 5; prop++)
            {
                Tree(new Vector3(-5.4f, 0, z + prop * 6 + 2));
                Lamp(new Vector3(5.2f, 0, z + prop * 6 + 4));
            }
            for (int thing = 0; thing < 5; thing++) Crate(new Vector3((random.Next(3) - 1) * 2.5f, 0, z + 14 + thing * 5.5f));
            for (int coin = 0; coin < 24; coin++) Coin(new Vector3((i % 3 - 1) * 2.5f, 0.9f, z + coin * 1.2f));
        }
    }

    public Node Figure(Vector3 at)
    {
        Solids s = new();
        Color suit = Coral, skin = Color.Parse("#F6C79E");
        s.Lathe(new Vector3(0, 0.48f, 0), suit, 12, new(0.02f, 0), new(0.24f, 0.04f), new(0.33f, 0.25f), new(0.27f, 0.5f), new(0.1f, 0.64f));
        s.Lathe(new Vector3(0, 1.02f, 0), skin, 14, new(0.02f, 0), new(0.26f, 0.08f), new(0.37f, 0.32f), new(0.3f, 0.58f), new(0.02f, 0.72f));
        s.Lathe(new Vector3(0, 1.42f, -0.02f), Teal, 14, new(0.4f, 0), new(0.36f, 0.16f), new(0.2f, 0.34f), new(0.01f, 0.38f));
        s.Lathe(new Vector3(0, 1.38f, 0), Cream, 14, new(0.36f, 0), new(0.46f, 0.03f), new(0.36f, 0.07f));
        s.Box(new Vector3(0, 0.85f, -0.3f), new Vector3(0.42f, 0.46f, 0.24f), Sun, 0.05f);
        foreach (int side in (int[])[-1, 1])
        {
            s.Lathe(new Vector3(side * 0.14f, 0.1f, side * 0.12f), Ink, 8, new(0.09f, 0), new(0.1f, 0.4f));
            s.Box(new Vector3(side * 0.15f, 0.07f, side * 0.12f + 0.06f), new Vector3(0.2f, 0.14f, 0.36f), Cream, 0.04f);
            s.Lathe(new Vector3(side * 0.42f, 0.62f, side * -0.1f), suit, 8, new(0.02f, 0), new(0.08f, 0.04f), new(0.07f, 0.4f));
            s.Lathe(new Vector3(side * 0.44f, 0.5f, side * -0.1f), skin, 8, new(0.01f, 0), new(0.11f, 0.08f), new(0.1f, 0.18f), new(0.01f, 0.22f));
        }
        return Put(s, at, "Figure");
    }

    private void Ground(float z)
    {
        Solids s = new();
        for (int row = 0; row < 5; row++)
            for (int lane = 0; lane < 3; lane++)
            {
                Color tone = Road * (0.96f + 0.06f * ((row * 7 + lane * 3) % 4 / 3f));
                s.Box(new Vector3((lane - 1) * 2.5f, -0.15f, row * 6 + 3), new Vector3(2.44f, 0.3f, 5.94f), tone);
            }
        foreach (int side in (int[])[-1, 1])
        {
            for (int stone = 0; stone < 5; stone++)
                s.Box(new Vector3(side * 4.05f, -0.02f, stone * 6 + 3), new Vector3(0.5f, 0.4f, 5.9f), Kerb, 0.06f);
            s.Box(new Vector3(side * 6.2f, -0.1f, 15), new Vector3(3.8f, 0.4f, 30), Color.Parse("#E6C79B"));
            s.Box(new Vector3(side * 24, -0.2f, 15), new Vector3(32, 0.4f, 30), Grass);
        }
        s.Box(new Vector3(0, -0.35f, 15), new Vector3(8, 0.2f, 30), Road * 0.7f);
        Put(s, new Vector3(0, 0, z), "Ground");
    }

    private void House(int side, float z)
    {
        float height = 5 + random.NextSingle() * 4, width = 6.6f, depth = 5;
        Color wall = Walls[random.Next(Walls.Length)], roof = random.Next(3) == 0 ? Coral * 0.9f : Teal;
        Solids s = new();
        s.Box(new Vector3(0, height / 2, 0), new Vector3(depth, height, width), wall);
        s.Box(new Vector3(0, 0.35f, 0), new Vector3(depth + 0.16f, 0.7f, width + 0.1f), wall * 0.82f);
        s.Box(new Vector3(0, height + 0.18f, 0), new Vector3(depth + 0.9f, 0.4f, width + 0.3f), roof, 0.1f);
        s.Box(new Vector3(0, height + 0.75f, 0), new Vector3(depth * 0.62f, 0.8f, width * 0.7f), roof * 0.94f);
        float face = -side * depth / 2;
        for (int floor = 0; floor < (int)(height / 2.6f); floor++)
            for (int window = -1; window <= 1; window++)
            {
                if (floor == 0 && window == 0)
                {
                    s.Box(new Vector3(face, 1.1f, 0), new Vector3(0.2f, 2.2f, 1.2f), Color.Parse("#6B3F7C"));
                    s.Box(new Vector3(face - side * 0.5f, 2.5f, 0), new Vector3(1.1f, 0.14f, 1.9f), Sun);
                    continue;
                }
                Vector3 at = new(face, 1.5f + floor * 2.6f, window * 2);
                s.Box(at, new Vector3(0.16f, 1.3f, 1.1f), Cream);
                s.Box(at - Vector3.UnitX * side * 0.06f, new Vector3(0.12f, 1.05f, 0.84f), Color.Parse("#7DB8C9"));
            }
        Node node = Put(s, new Vector3(side * (8.2f + depth / 2), 0, z + 3.7f), "House");
        node.LocalEuler = new Vector3(0, random.NextSingle() * 4 - 2, random.NextSingle() * 2 - 1);
    }

    private void Tree(Vector3 at)
    {
        Solids s = new();
        s.Lathe(Vector3.Zero, Color.Parse("#8A5A3C"), 7, new(0.2f, 0), new(0.13f, 1.3f));
        s.Lathe(new Vector3(0, 1.1f, 0), Leaf, 9, new(0.1f, 0), new(0.85f, 0.35f), new(0.8f, 0.9f), new(0.35f, 1.5f), new(0.02f, 1.7f));
        Put(s, at, "Tree").LocalEuler = new Vector3(3, random.Next(360), 0);
    }

    private void Lamp(Vector3 at)
    {
        Solids s = new();
        s.Lathe(Vector3.Zero, Ink, 8, new(0.22f, 0), new(0.16f, 0.3f), new(0.07f, 0.4f), new(0.07f, 3));
        s.Box(new Vector3(0, 3.2f, 0), new Vector3(0.36f, 0.5f, 0.36f), Sun, 0.05f);
        s.Box(new Vector3(0, 3.5f, 0), new Vector3(0.5f, 0.12f, 0.5f), Ink, 0.03f);
        Put(s, at, "Lamp").LocalEuler = new Vector3(0, 0, 2);
    }

    private void Crate(Vector3 at)
    {
        Solids s = new();
        s.Box(new Vector3(0, 0.75f, 0.6f), new Vector3(2.1f, 1.5f, 1.2f), Teal, 0.08f);
        for (int stripe = 0; stripe < 4; stripe++)
            s.Box(new Vector3(0, 0.25f + stripe * 0.34f, 0), new Vector3(2.14f, 0.17f, 0.08f), stripe % 2 == 0 ? Ink : Cream);
        Put(s, at, "Crate").LocalEuler = new Vector3(0, 3, 0);
    }

    private void Coin(Vector3 at)
    {
        Solids s = new();
        s.Lathe(new Vector3(0, -0.05f, 0), Sun, 6, new(0.01f, 0), new(0.34f, 0.02f), new(0.34f, 0.08f), new(0.01f, 0.1f));
        Put(s, at, "Coin").LocalEuler = new Vector3(90, 20, 0);
    }

    private Node Put(Solids solids, Vector3 at, string name)
    {
        Triangles += solids.Triangles;
        Drawings++;
        Node node = new(name) { LocalPosition = at };
        node.Add<MeshFilter>().Mesh = solids.ToMesh();
        node.Add<MeshRenderer>().SharedMaterial = material;
        return node;
    }
}
