namespace Game;

public sealed partial class LaneObject
{
    private static readonly int ColorId = Shader.Id("_Color");
    private static readonly int ShakeStrengthId = Shader.Id("_ShakeStrength");
    private static readonly int ShakeFrequencyId = Shader.Id("_ShakeFrequency");
    private static readonly int AnimatedLightsId = Shader.Id("_AnimatedLights");

    private bool shadowDisabled;

    public static GeneralConfigsAsset General => ResLoad.instance!.generalConfigsAsset;

    protected override void OnCreate()
    {
        MyTransform = Node;
        reactionTimer = ReactionSpeed;
    }

    protected override void OnStart()
    {
        if (!CustomShape) CalculateAndSetColliderSize(MyCollider, LaneObjectWidth, LaneObjectHeight, HoleSize);
        CheckIfNeedToUpdate();
    }

    protected override void OnDisable() => ClearMoveTowards();
    protected override void OnDestroy() => ClearMoveTowards();

    /// <summary>Takes over what the road's layout says of the object.</summary>
    public void Setup(Block block, int siblingIndex, in BlockInfo.LaneObject placement, bool isChild, LaneObject? parent)
    {
        MyTransform = Node;
        MyBlock = block;
        MySiblingIndex = siblingIndex;
        this.isChild = isChild;
        MyParentObject = parent;
        movementSpeed = placement.MovementSpeed;
        movementDirection = placement.MovementDirection;
        stoppingDistance = placement.StoppingDistance;
        ReactToPlayerDist = placement.ReactToPlayedDist;
        groupCurve = placement.GroupCurve;
        // A pooled object may come from a place where nothing could hit it.
        if (MyColliderHolder != null) MyColliderHolder.Active = !placement.CannotCollide;
        shadowDisabled = placement.DisableShadow;
        if (Shadow != null) Shadow.Active = !shadowDisabled;
        // What drives takes its shadow along.
        if (Moves && Shadow != null && LaneObjectGraphics != null) Shadow.SetParent(LaneObjectGraphics);
        if (!isChild)
        {
            GroupParent = true;
            GameLog.Write(this, GameLogLevel.DLevel3,
                $"Setup group parent childCount {placement.ChildObjectCount} myType {ObjectType} {Node.Path}");
            childObjects = placement.ChildObjectCount == 0 ? [] : new LaneObject?[placement.ChildObjectCount];
        }
        if (RandomizeColorRenderer != null) RandomizeColor(RandomizeColorRenderer);
        if (MyShaderValueSetter != null) SetShaderValues(MyShaderValueSetter);
    }

    private static void SetShaderValues(ShaderValuesSetter values)
    {
        Renderer? renderer = values.Node.Get<Renderer>();
        if (renderer == null || renderer.SharedMaterial.Live() is not { } shared) return;
        Material own = shared.Copy();
        renderer.SharedMaterial = own;
        own.SetKeyword("ANIMATED_OBJECT", true);
        own.Set(ShakeStrengthId, values.ShakeStrength);
        own.Set(ShakeFrequencyId, values.ShakeFrequency);
        own.Set(AnimatedLightsId, values.AnimatedLights);
    }

    public static void RandomizeColor(Renderer renderer)
    {
        Color[] palette = General.ObjectRandomizeColorPalette;
        if (palette.Length > 0) renderer.Material.Set(ColorId, palette[Rng.Shared.Range(0, palette.Length)]);
    }

    internal void HideShadow()
    {
        if (Shadow != null) Shadow.Active = false;
    }

    public void SetChild(int index, LaneObject? child)
    {
        if (!GroupParent) return;
        childObjects![index] = child;
        if (shadowDisabled && child != null) child.HideShadow();
    }

    public LaneObject?[]? GetChildren() => childObjects;

    /// <summary>Where a child stands on the curve that its group draws.</summary>
    public Vector3 GetCurvedChildOffset(int childIndex, float speedLevel)
    {
        GroupCurveSettings[] curves = LevelController.instance!.curveController.GroupCurves2;
        return groupCurve == GroupCurveType.None || !GroupParent || (int)groupCurve >= curves.Length
            ? Vector3.Zero : curves[(int)groupCurve].GetChildOffset(childIndex, speedLevel);
    }
    public bool IsCollectable => Node.Layer == LayerIds.layer_Collectable || LayerIds.IsCollectableObjectType(ObjectType);
    public string GetBlockDebugString() => MyBlock != null ? MyBlock.Name : "null";
}
