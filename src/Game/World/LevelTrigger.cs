namespace Game;

/// <summary>A box on the road that makes something happen to the runner.</summary>
public sealed partial class LevelTrigger : Component
{
    public GlobalType GlobalType;
    /// <summary>At a change of height: how many pieces of the road its ramp takes.</summary>
    public int CustomValue;
    public Site TargetSite;
    public GameMode TargetGameMode;
    /// <summary>Has no effect.</summary>
    public Animator? ActivatorAnimator;
    /// <summary>The node from which a flight takes off.</summary>
    public Node? ActivatorBone;
    /// <summary>Has no effect.</summary>
    public Node? ActivatorEffect1;
    public EffectId effectType;
    /// <summary>The search for free lanes sees no obstacle in it.</summary>
    public bool sliceBuilderIgnore;

    protected override void OnStart()
    {
        int layer = Node.Layer;
        if (layer == LayerIds.layer_StuntTrigger)
        {
            // The runner should not have to wait for what he is going to ride.
            if (GlobalType == GlobalType.StuntTrigger)
                LevelController.instance!.MainCharacterController.Live()?.LoadVehicle(StuntVehicleType.Scooter, Node, Node.Position);
        }
        else if (layer != LayerIds.layer_Trigger) Node.Layer = LayerIds.layer_Trigger;
    }
}
