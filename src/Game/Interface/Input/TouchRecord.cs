namespace Varnel.Input;

/// <summary>What is known of one finger, or of the mouse.</summary>
public abstract class TouchRecord
{
    // Bits of CustomFlags.
    /// <summary>Set by each press. Nothing in the game reads it.</summary>
    public const int Flag_HandledThisFrame = 2;
    public const int Flag_PressingGraphicsComponentBegan = 4;
    public const int Flag_PressingGraphicsComponentEnd = 8;
    public const int Flag_UsedOnGesture = 16;

    /// <summary><see cref="TouchStateTable.badFingerId"/> while the record is free.</summary>
    public int touchId { get; set; }
    public TouchPhase currentPhase { get; set; }
    public int CustomFlags { get; set; }

    /// <summary>What the touch began on.</summary>
    public Node? target { get; set; }
    /// <summary>What the touch ended on.</summary>
    public Node? targetUp { get; set; }

    // Real seconds since the start.
    public float timeBegan { get; set; }
    public float timeCurrent { get; set; }
    public float timeLast { get; set; }

    // Pixels of the picture.
    public Vector3 currentPos { get; set; }
    public Vector3 lastPos { get; set; }
    public Vector3 startPos { get; set; }

    public Vector3 currentWorldPos { get; set; }
    public Vector3 lastWorldPos { get; set; }
    public Vector3 startWorldPos { get; set; }

    public PointerEvent? pointerEventData { get; set; }
    /// <summary>Gets the later phases of the touch.</summary>
    public TouchHandler? clickHandler { get; set; }

    protected TouchRecord(Node? target, int touchId, float time, Vector3 position)
    {
        (this.target, this.touchId) = (target, touchId);
        timeBegan = timeCurrent = timeLast = time;
        currentPos = lastPos = startPos = position;
    }

    /// <summary>The way over the picture, in pixels.</summary>
    public float DistanceFromStart => new Vector2(startPos.X - currentPos.X, startPos.Y - currentPos.Y).Length();
    /// <summary>The movement since the last update, in pixels.</summary>
    public Vector2 FrameDelta => new(currentPos.X - lastPos.X, currentPos.Y - lastPos.Y);

    public bool HasFlag(int mask) => Tools.flagCheck(CustomFlags, mask);
    public void SetFlag(int mask) => CustomFlags = Tools.flagSet(CustomFlags, mask);
    public void SetFlag(int mask, bool on) => CustomFlags = on ? Tools.flagSet(CustomFlags, mask) : Tools.flagClear(CustomFlags, mask);
    public void ClearFlag(int mask) => CustomFlags = Tools.flagClear(CustomFlags, mask);

    /// <summary>False when nobody has taken charge of the touch.</summary>
    public abstract bool InvokeClickHandler(TouchPhase phase);

    /// <summary>Frees the record.</summary>
    public virtual void Reset()
    {
        target = targetUp = null;
        pointerEventData = null;
        clickHandler = null;
        touchId = TouchStateTable.badFingerId;
        currentPhase = TouchPhase.Cancelled;
        CustomFlags = 0;
    }
}
