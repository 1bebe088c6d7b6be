namespace Game;

/// <summary>How far a motion has come, from 0 to 1. Once it can be turned back, over the time that it has taken so far.</summary>
internal struct TurnableProgress(float duration)
{
    private double start = Time.Now, last = Time.Now;
    private float duration = duration, from, to = 1;

    /// <summary>The part done of the way in the present direction; 1 or more when it is over.</summary>
    public float Raw { get; private set; }
    public float Value { get; private set; }
    public bool IsTurnedBack { get; private set; }
    public readonly bool IsOver => Raw >= 1;

    /// <summary>False when it was turned back before.</summary>
    public bool TurnBack(float fullDuration)
    {
        if (IsTurnedBack) return false;
        IsTurnedBack = true;
        (start, duration) = (last, fullDuration * Raw);
        (from, to) = (Value, 0);
        return true;
    }

    public void Advance()
    {
        last = Time.Now;
        Raw = duration > 0 ? (float)(last - start) / duration : 1;
        Value = MathX.Lerp(from, to, Raw);
    }
}
