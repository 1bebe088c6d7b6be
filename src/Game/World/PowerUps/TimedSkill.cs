namespace Game;

/// <summary>A power-up that runs out. The display shows how much of it is left.</summary>
public abstract class TimedSkill : GameSkill
{
    private const float MaxCoinX = 3.2f, MaxCoinHeight = 50;

    public float Duration { get; private set; }
    public Node? UIIndicator { get; private set; }
    public Image? FillIcon { get; private set; }

    /// <summary>The bonus of a run that makes it last longer, or none.</summary>
    protected abstract RunBonusType LongerBy { get; }

    protected static MainCharacterController Runner => LevelController.instance!.MainCharacterController;

    protected static ObjectPool? CoinPool => LevelController.instance!.DictObjectPools.GetValueOrDefault(LaneObjectType.Collectable_Coin);

    protected bool IsTimeLeft => Elapsed < Duration;

    /// <summary>Whether a coin lies on one of the lanes, and on the runner's road.</summary>
    protected static bool IsWithinReach(Vector3 coin, Vector3 runner) =>
        MathF.Abs(coin.X) <= MaxCoinX && MathF.Abs(coin.Y - runner.Y) < MaxCoinHeight;

    protected static PoolItemHandle HandleOf(LinkedListNode<PoolItem>? place) => place?.Value.GetHandle() ?? default;

    public override void Cleanup(SkillGroupActivationBase group, byte skillIndex)
    {
        base.Cleanup(group, skillIndex);
        Tools.Destroy(UIIndicator);
        UIIndicator = null;
    }

    protected void ReadDuration(GameSkillData activation)
    {
        DataHandler data = DataHandler.instance!;
        ActiveRunBonus bonus = Main.instance!.RuntimeStatisticsValues.CurrentRunBonus;
        Duration = data.GetCharacterPowerUpCurrentDuration(data.SelectedCharacter, activation.GetItemAsset().globalType)
            * (LongerBy != RunBonusType.None && bonus.RunBounusType == LongerBy ? bonus.RunBonusValue : 1);
    }

    protected void ShowIndicator()
    {
        if (!GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_GamePlay)) return;
        UIIndicator = LevelController.instance!.energyController.gameplayCanvas.Live()?.AddPowerUpIndicator(SkillIcon);
        if (UIIndicator.Live()?.Get<PowerUpIndicator>().Live() is not { } indicator) return;
        FillIcon = indicator.PowerUpIcon;
        FillIcon.SetNativeSize();
        FillIcon.Node.Get<UiRect>()!.Size = indicator.FillImage.Node.Get<UiRect>()!.Size;
    }

    /// <summary>Counts the frame.</summary>
    /// <returns>Whether time is left.</returns>
    protected bool Tick()
    {
        Elapsed += Time.Delta;
        if (FillIcon != null) FillIcon.Fill = (Duration - Elapsed) / Duration;
        return IsTimeLeft;
    }
}
