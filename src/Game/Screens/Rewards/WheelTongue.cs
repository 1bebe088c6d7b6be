namespace Game;

/// <summary>A tongue that hangs over the rim of a disc, whose pegs push it aside as they pass.</summary>
public sealed class WheelTongue : Component
{
    private const float Reach = 7, Tilt = 28, Return = 22;

    public Node Disc = null!;
    /// <summary>Each peg stands between two segments.</summary>
    public int Pegs = 8;

    private float shown, discBefore;

    protected override void OnLate()
    {
        float disc = Disc.LocalEuler.Z, apart = 360f / Pegs;
        float turned = MathF.IEEERemainder(disc - discBefore, 360);
        discBefore = disc;
        // From the tongue to the peg that is nearest to it.
        float peg = MathF.IEEERemainder(disc + apart / 2, apart);
        float pushed = MathF.Abs(peg) > Reach || turned == 0 ? 0 : Tilt * (turned < 0 ? Reach - peg : -Reach - peg) / (2 * Reach);
        shown = float.Lerp(pushed, shown, pushed == 0 ? MathF.Exp(-Return * Time.Delta) : 0);
        Node.LocalEuler = new Vector3(0, 0, shown);
    }
}
