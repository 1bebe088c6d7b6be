namespace Engine;

/// <summary>Where a layer of a running animator stands.</summary>
internal sealed class AnimatorLayer(ControllerLayer rules)
{
    private readonly StateBehaviour?[] behaviours = new StateBehaviour?[rules.States.Length];

    public ControllerLayer Rules => rules;
    public int Number { get; private set; }
    public ControllerState State => rules.States[Number];

    /// <summary>Seconds of the clip, going on over the rounds of a loop.</summary>
    public double Time;
    /// <summary>Events up to here have been called.</summary>
    public double Heard;
    /// <summary>The state's behaviour has not been told yet.</summary>
    public bool Entered;

    /// <summary>
    /// The clip that has come to its end in this step, or −1: a state without a clip writes nothing, so the last pose
    /// has to be written before.
    /// </summary>
    public int Ended = -1;

    /// <summary>Seconds of the blend from <see cref="From"/>; a length of 0 for none.</summary>
    public float BlendTime, BlendLength;
    public Vector4[] From = [];
    /// <summary>The values that take part in the blend.</summary>
    public bool[] Mixed = [];

    public void Enter(int state)
    {
        Number = state;
        Time = 0;
        Heard = Clip.BeforeStart;
        Entered = true;
        BlendLength = 0;
    }

    /// <summary>Every animator has its own behaviour for a state.</summary>
    public StateBehaviour? Behaviour =>
        State.Behaviour is { } type ? behaviours[Number] ??= (StateBehaviour)Activator.CreateInstance(type)! : null;
}
