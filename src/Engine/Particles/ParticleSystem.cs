namespace Engine;

/// <summary>
/// Many small pictures or meshes that live for a moment. Where two numbers stand, each particle has a value between them.
/// </summary>
public sealed partial class ParticleSystem : Renderer
{
    /// <summary>Seconds for which particles appear; their own lives may go on.</summary>
    public float Duration = 1;
    public bool Loop;
    public bool PlayOnEnable = true;

    /// <summary>Particles a second.</summary>
    public float Rate;
    public ParticleBurst[] Bursts = [];

    /// <summary>Seconds.</summary>
    public Vector2 Life = Vector2.One;
    public Vector2 Speed = Vector2.One;
    public Vector2 Size = Vector2.One;
    /// <summary>Degrees a second.</summary>
    public Vector2 Spin;
    /// <summary>Degrees at the beginning.</summary>
    public Vector2 Angle;
    /// <summary>A factor on the size, over a life from 0 to 1.</summary>
    public Curve? SizeOverLife;

    /// <summary>Each particle has one of these; none are white.</summary>
    public Color[] Colors = [];
    /// <summary>What the colour is multiplied with at the end of a life.</summary>
    public Color EndTint = Color.White;
    /// <summary>How much of the end's tint shows, over a life from 0 to 1; evenly more without a curve.</summary>
    public Curve? TintOverLife;

    public ParticleShape Shape;
    /// <summary>The radius in x, or the size of a box.</summary>
    public Vector3 ShapeSize = Vector3.One;
    /// <summary>The cone's spread to each side, in degrees.</summary>
    public float Spread = 20;

    /// <summary>Downwards in the world, units a second for each second.</summary>
    public float Gravity;
    /// <summary>The part of the speed that is lost in a second, about; more than 1 brakes faster.</summary>
    public float Drag;
    /// <summary>Particles stay behind when the node moves.</summary>
    public bool InWorld;

    /// <summary>Seconds of flight by which a particle is drawn out along its way.</summary>
    public float Stretch;
    /// <summary>The pictures of a flip-book: a particle has one row and runs through its columns in a life.</summary>
    public int Columns = 1, Rows = 1;
    /// <summary>Drawn in place of a flat picture.</summary>
    public Mesh? Mesh;

    /// <summary>Particles appear or are still alive.</summary>
    public bool IsPlaying => emitting || count > 0;

    internal int Count => count;

    // These act on this system alone, not on others below it.

    /// <summary>Goes on from the present state, or begins anew when the emission has ended.</summary>
    public void Play()
    {
        if (time >= Duration) Begin();
        emitting = true;
    }

    /// <summary>No more particles appear; the living ones finish.</summary>
    public void StopEmission()
    {
        emitting = false;
        time = Duration;
    }

    /// <summary>Takes all particles away and goes back to the beginning.</summary>
    public void Clear()
    {
        count = 0;
        Begin();
    }

    /// <summary>Moves on from the present state, as if the system were playing.</summary>
    public void Simulate(float seconds)
    {
        bool before = emitting;
        emitting = time < Duration;
        Advance(seconds);
        emitting &= before;
    }

    internal void Turn()
    {
        if (IsPlaying) Advance(Time.Delta);
    }

    private protected override void RunningChanged(bool running)
    {
        base.RunningChanged(running);
        if (running)
        {
            ParticleTurns.Current.Systems.Add(this);
            if (PlayOnEnable) Play();
        }
        else
        {
            ParticleTurns.Current.Systems.Remove(this);
            emitting = false;
            Clear();
        }
    }

    private protected override void Destroyed()
    {
        base.Destroyed();
        stream.Live()?.RemoveNow();
    }
}
