namespace Game;

/// <summary>Hides its own node after a while.</summary>
public sealed class TipsShow : Component
{
    protected override void OnEnable() => Run(Hide());

    private IEnumerator<Wait> Hide()
    {
        yield return Wait.Seconds(10);
        Node.Active = false;
    }
}
