namespace Game;

/// <summary>A place in the level that a block has, or is going to have.</summary>
public sealed partial class BlockPromise(BlockTemplate template)
{
    public Block? Block { get; set; }
    public Vector3 Position { get; set; }
    public float RotationY { get; set; }
    public BlockTemplate Template { get; set; } = template;
    /// <summary>The speed step of the road when the block was chosen.</summary>
    public byte speed { get; set; } = LevelController.instance.Live()?.BlockGenSpeedIncrease ?? 0;
    /// <summary>Not 0: nothing may be inserted right behind this block.</summary>
    public byte criticalOrder { get; set; }
    public float extraDistanceAdded { get; set; }
    public BlockPromise? MyJunctionRoot { get; set; }
    public BlockJunction? MyJunction { get; set; }

    /// <summary>The block's length, with what was inserted behind it.</summary>
    public float GetLength() => extraDistanceAdded + Template.Length;
    public bool IsBlockActivated => Block != null && Block.MyStatus > BlockStatus.Loaded;

    /// <summary>Makes the block a junction. Its side roads begin once it has its place.</summary>
    public void MakeJunction(MovementDirection[] directions)
    {
        MyJunctionRoot = this;
        MyJunction = new BlockJunction
        {
            AlternativeRoutes = [.. directions.Select(static direction =>
                new JunctionRoute { ObjectStatus = BlockStatus.Loading, Direction = direction })],
        };
    }

    public void StartRoute(MovementDirection direction, float startOffsetX, float startZ) =>
        MyJunction!.StartRoute(direction, startOffsetX, startZ);
}
