namespace Desktop;

/// <summary>A moment of a clip, with the lowest and highest point of who plays it. All moments are seen from one place.</summary>
internal sealed class ClipCell : ModelCell
{
    private readonly Clip clip;
    private readonly float time;

    public ClipCell(Clip clip, Node actor, float time, Vector2 angles) : base(clip.Name, actor, 190, angles)
    {
        (this.clip, this.time) = (clip, time);
        BeginsRow = time == 0;
        Label = time == 0 ? clip.Name : Text($"{time:0.00}");
    }

    public override void Build(Node root)
    {
        base.Build(root);
        if (Model.Get<Animator>().Live() is { } animator) animator.RemoveNow();
        Aim(ModelSize.Of(Model).Box);
        ClipPlayer player = Model.Add<ClipPlayer>();
        player.PlayOnEnable = false;
        player.Clip = clip;
        player.Time = time;
    }

    public override void Finish()
    {
        Bounds box = ModelSize.Of(Model).Box;
        Label += Text($"  y {box.Min.Y:0.00} to {box.Max.Y:0.00}");
    }
}
