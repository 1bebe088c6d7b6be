namespace Game;

/// <summary>The sign of an active power-up in the run's display. The power-up lets its icon run out.</summary>
public sealed partial class PowerUpIndicator : Component
{
    public Image FillImage = null!;
    public Image PowerUpIcon = null!;
    /// <summary>One for each kind of power-up.</summary>
    public Sprite[] SkillIcon = [];

    public SpriteId iconValue { get; private set; }

    public void SetupIndicator(SpriteId icon) => NotYet.Say();
}
