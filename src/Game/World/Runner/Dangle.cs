namespace Game;

/// <summary>Hangs on a character and follows his movements late: a lantern, the hem of a coat.</summary>
public sealed class Dangle : Component
{
    private const float Pull = 12, Drag = 8, LongestStep = 1 / 30f;

    /// <summary>From the node down to where its weight is; negative for what stands up.</summary>
    public float Length = 0.3f;
    /// <summary>From 0, as stiff as what it hangs on, to 1, straight down however that turns.</summary>
    public float Slack = 1;

    private Node character = null!;
    private Quaternion rest;
    // In the character's space: how fast he runs down the street does not count.
    private Vector3 weight, speed;
    private bool hangs;

    protected override void OnCreate() => rest = Node.LocalRotation;

    protected override void OnEnable() => hangs = false;

    protected override void OnLate()
    {
        if (!hangs) character = FindCharacter();
        Node.LocalRotation = rest;
        Vector3 stiff = Node.Up * -Length, slack = Vector3.UnitY * -Length;
        Vector3 top = character.PointToLocal(Node.Position);
        Vector3 still = character.PointToLocal(Node.Position + Vector3.Lerp(stiff, slack, Slack));
        if (!hangs) (hangs, weight, speed) = (true, still, default);

        // The menu and the start of a run move the character in real time.
        float time = MathF.Min(Time.UnscaledDelta, LongestStep);
        speed += ((still - weight) * (Pull * Pull) - speed * Drag) * time;
        weight += speed * time;
        if (Vector3.DistanceSquared(weight, top) < 1e-6f) weight = still;
        Node.Rotation = MathX.FromTo(stiff, character.PointToWorld(weight) - Node.Position) * Node.Rotation;
    }

    /// <summary>What a character wears may have an animator of its own, which moves along with him.</summary>
    private Node FindCharacter()
    {
        MainCharacterController? wearer = Node.GetAbove<MainCharacterController>();
        if (wearer != null && wearer.Visuals != null) return wearer.Visuals;
        // Without a wearer of that kind the character stands still, for a picture.
        Animator? animator = Node.GetAbove<Animator>();
        return animator != null ? animator.Node : Node.Parent!;
    }
}
