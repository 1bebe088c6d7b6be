namespace Engine;

/// <summary>One solid of a node's mesh: here is what all forms have in common.</summary>
internal abstract class Shape
{
    public Vector3 At;
    public Vector3 Turn;
    public Vector3 Scale = Vector3.One;
    public Color Color = Color.White;

    /// <summary>The colour at the shape's own top, before it is turned.</summary>
    public Color? To;

    /// <summary>What is left of the colour at the foot of the whole mesh.</summary>
    public float Foot = 1;

    /// <summary>0 to 2 for x to z: a second, reflected copy stands across the node's middle.</summary>
    public int? Mirror;

    public int Copies = 1;
    /// <summary>From one copy to the next: a turn about the node's origin, then a step.</summary>
    public Vector3 CopyTurn, CopyStep;

    /// <summary>Edges below so many degrees are rounded by shading.</summary>
    public float Smooth = 40;

    public int Sides = 12;

    /// <summary>Texture coordinates lower left and upper right, for shapes that carry a picture.</summary>
    public virtual Vector4? Uv => null;

    /// <summary>Has no volume and needs none.</summary>
    public virtual bool IsFlat => false;

    /// <summary>Reads a key of this form alone; false when it has none of that name.</summary>
    public abstract bool Read(string key, Doc value);

    /// <summary>The surface in the shape's own space, built when it is first asked for.</summary>
    public Skin Skin
    {
        get
        {
            if (field is not null) return field;
            field = new Skin();
            Build(field);
            field.TurnOutwards();
            return field;
        }
    }

    protected abstract void Build(Skin skin);
}
