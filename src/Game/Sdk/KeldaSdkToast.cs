namespace Game;

/// <summary>A short text over everything else.</summary>
public sealed partial class KeldaSdkToast : Component
{
    /// <summary>Answers the toast's number.</summary>
    public int ShowToast(string text, bool blocksTouches, float seconds) => NotYet.Answer(-1);
    public void Hide() => NotYet.Say();
}
