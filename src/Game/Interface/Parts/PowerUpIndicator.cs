namespace Game;

/// <summary>The sign of an active power-up in the run's display. The power-up lets its icon run out.</summary>
public sealed class PowerUpIndicator : Component
{
    private static readonly SpriteId[] Kinds =
        [SpriteId.Icon_Jingbi, SpriteId.Icon_Xiezi, SpriteId.Icon_Xitieshi, SpriteId.Icon_Yanjing, SpriteId.Icon_Huaban];

    /// <summary>The picture behind the icon, by the kind of the power-up.</summary>
    public Image FillImage = null!;
    public Image PowerUpIcon = null!;
    /// <summary>Coins, shoes, magnet, glasses, board.</summary>
    public Sprite[] SkillIcon = [];

    public SpriteId iconValue { get; private set; }

    /// <summary>Gives the sign its icon. The sign appears when that has been loaded.</summary>
    public void SetupIndicator(SpriteId icon)
    {
        iconValue = icon;
        int kind = Array.IndexOf(Kinds, icon);
        if (kind >= 0 && kind < SkillIcon.Length) FillImage.Sprite = SkillIcon[kind];
        FillImage.SetNativeSize();
        PowerUpIcon.SetNativeSize();
        Node.Active = false;
        ResLoad.instance!.myJobQueue.AddJob(new ApplySpriteJob(ResLoad.GetImageAsync(icon), PowerUpIcon, spriteRenderer: null,
            Node), afterCurrent: false);
    }
}
