namespace Game;

/// <summary>A flat picture that faces the camera, and can be a flip-book.</summary>
public sealed class BillboardSprite : Component
{
    /// <summary>Seconds for each picture.</summary>
    public float AnimDuration = 1 / 30f;
    public int AnimationImages = 36;
    /// <summary>Pictures in a row, and rows.</summary>
    public int TilingX = 1;
    public int TilingY = 1;
    /// <summary>Neighbours begin at different pictures; after this length of road at the same one again.</summary>
    public float AnimationLengthWorldSpaceZ = 5;

    private Material? material;
    private float elapsed;
    private int row, column, index, framesToReset;

    private bool IsAnimated => AnimationImages > 1;

    protected override void OnEnable() => (elapsed, row, column, index, framesToReset) = (0, 0, 0, 0, 2);

    protected override void OnStart()
    {
        if (IsAnimated) material = Node.Get<MeshRenderer>()!.Material;
    }

    protected override void OnFrame()
    {
        // By then whoever has switched the sprite on has put it into its place.
        if (IsAnimated && framesToReset > 0 && --framesToReset == 0) StartByPlace();
        if (MainBase.ActiveCamera.Live() is { } camera)
            Node.Rotation = MathX.LookRotation(Node.Position - camera.Node.Position, Vector3.UnitY);
        if (IsAnimated) AdvanceFrame(Time.Delta);
    }

    private void StartByPlace()
    {
        float part = Node.Position.Z % AnimationLengthWorldSpaceZ / AnimationLengthWorldSpaceZ;
        index = (int)MathF.Floor(part * AnimationImages);
        row = index / TilingX;
        column = index - row * TilingX;
    }

    private void AdvanceFrame(float seconds)
    {
        elapsed += seconds;
        if (elapsed < AnimDuration) return;
        elapsed -= AnimDuration;
        if (++column >= TilingX)
        {
            column = 0;
            row = row + 1 < TilingY ? row + 1 : 0;
        }
        if (++index >= AnimationImages) (index, row, column) = (0, 0, 0);
        material!.MainTextureOffset = new Vector2((float)column / TilingX, (float)row / TilingY);
    }
}
