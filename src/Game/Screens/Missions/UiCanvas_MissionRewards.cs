namespace Game;

/// <summary>
/// A chest waits for a tap, opens, and shows what it holds. The next tap closes the screen. Chests that are already the player's are
/// only shown; the others are paid when they open.
/// </summary>
public sealed partial class UiCanvas_MissionRewards : GUIPanel
{
    private const float OpeningTime = 1.09f;

    public ModelStage Stage = null!;
    public RewardTemplate RewardTemplate = null!;
    public UiRect Rewards = null!;
    public UiRect Rewards_2 = null!;

    private MissionRewardsKind kind;
    private Structs.Value[] extraRewards = [];
    private Node? chestObject;
    private bool isChestReady;
    private bool isOpening;
    private bool isClaimed;

    private static GUIPanels Panels => GUIPanels.instance!;

    public static object?[] GetArgs(MissionRewardsKind kind, GlobalType chestType, Structs.Value[]? rewards) => [kind, chestType, rewards];

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        if (args is [MissionRewardsKind kind, GlobalType chest, var rewards]) Setup(kind, chest, (Structs.Value[]?)rewards);
        Stage.Open();
        Panels.CloseGUIPanel(PanelId.UiCanvas_AvailableChests, immediate: false, destroyBackground: false);
    }

    /// <summary>For those who open the screen without arguments.</summary>
    public void Setup(MissionRewardsKind kind, GlobalType chestType, Structs.Value[]? rewards)
    {
        this.kind = kind;
        if (kind == MissionRewardsKind.ExtraChest && chestType != GlobalType.None && rewards is { Length: > 0 }) extraRewards = rewards;
        Routines.Shared.Run(LoadChest(chestType));
    }

    /// <summary>The tap, and the back key.</summary>
    public void PanelClicked()
    {
        if (!isChestReady || isOpening) return;
        if (!isClaimed)
        {
            Routines.Shared.Run(PlayChestOpening());
            return;
        }
        Close(immediate: false, destroyBackground: false);
        Panels.GetInstance<UiCanvas_MissionJournal>().Live()?.ChestOpeningClosed();
    }

    public override void OnCloseStarted() => Stage.Close();

    public override void OnPanelDestroyed()
    {
        if (UIController.instance.Live() is not UIController bar
            || Main.instance.Live()?.RuntimeStatisticsValues.GameState is not (GameState.MainMenu or GameState.MissionArea)) return;
        bar.ShowCoinsAndEnergy();
        // What lies below may show less.
        if (Panels.GetLatestPanel().Live() is { } below) bar.UpdateUI(UIUpdateReason.GUIPanelActivation, below.panelType, "");
        Play(SoundEffectId.RewardCollected);
    }

    private IEnumerator<Wait> LoadChest(GlobalType type)
    {
        BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync("Prefabs/Misc/Chests/" + type, ".prefab", bundleIndex: 0, 1);
        while (!load.IsDone) yield return Wait.NextFrame;
        if (this == null) yield break;
        chestObject = load.AssetTransform.Live()?.Copy();
        if (chestObject != null) Stage.Show(chestObject);
        isChestReady = true;
    }

    private IEnumerator<Wait> PlayChestOpening()
    {
        if (kind == MissionRewardsKind.None) yield break;
        isOpening = true;
        yield return Wait.NextFrame;
        Animator? lid = chestObject.Live()?.Get<Animator>();
        if (lid != null)
        {
            lid.SetTrigger("Open");
            yield return Wait.NextFrame;
            yield return Wait.Seconds(OpeningTime);
            yield return Wait.NextFrame;
        }
        // A chest in its slot stays there when the screen has gone meanwhile.
        if (this == null) yield break;
        // A chest without a picture pays all the same.
        if (lid != null || chestObject == null) ShowAndClaimRewards();
        Run(PopUp());
        isOpening = false;
        isClaimed = true;
    }
}
