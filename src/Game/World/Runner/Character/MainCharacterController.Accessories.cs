namespace Game;

// What the character wears: one thing at a time, on his head or behind his neck, and the springs in his hands.
public sealed partial class MainCharacterController
{
    private static readonly Vector3 HungTurn = new(0, 0, 90);

    private RoutineHandle accessoryLoaderHandle;

    public Node? CurrentAccessory { get; set; }
    /// <summary>The part of the accessory that is lit along with the character. A cape's lies below it.</summary>
    public Node? CurrentAccessoryRenderer { get; set; }
    public AccessoryType currentAccessoryType { get; set; }
    public Animator? ItemHighJumpLeft { get; set; }
    public Animator? ItemHighJumpRight { get; set; }

    /// <summary>
    /// Puts an accessory on. Nothing changes for <see cref="AccessoryType.COUNT"/>. While one is on its way, others are not asked for.
    /// </summary>
    public void LoadAccessory(AccessoryType accessory)
    {
        if (accessory == AccessoryType.COUNT) return;
        if (accessory != AccessoryType.None && accessory == currentAccessoryType && CurrentAccessory != null)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Tried to load same accessory again {accessory}");
            return;
        }
        GameLog.Write(this, GameLogLevel.DLevel2, $"LoadAccessoryModels {accessory}");
        CurrentAccessoryRenderer = null;
        if (accessory == AccessoryType.None) TakeOff();
        else if (!accessoryLoaderHandle.IsRunning) accessoryLoaderHandle = Routines.Shared.Run(AccessoryLoader(accessory));
    }

    public IEnumerator<Wait> AccessoryLoader(AccessoryType accessory)
    {
        BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync("Prefabs/Accessories/" + accessory, ".prefab", bundleIndex: 0, 1);
        while (!load.IsDone) yield return Wait.NextFrame;
        if (load.AssetTransform.Live() is { } template) PutOn(template.Copy(), accessory);
        accessoryLoaderHandle = default;
    }

    private void PutOn(Node worn, AccessoryType accessory)
    {
        CurrentAccessoryRenderer = worn;
        if (accessory == AccessoryType.Cape)
        {
            CapeAnimator = worn.Get<Animator>();
            SetCapeTrigger("Idle");
            CurrentAccessoryRenderer = worn.Child(1);
        }
        Hang(worn, accessory == AccessoryType.Gas_Mask ? GasMaskParent : CapeParent);
        if (materials is not null)
        {
            materials[AccessorySlot] = originalMaterials[AccessorySlot] = null;
            InitMaterialSlot(AccessorySlot, CurrentAccessoryRenderer);
            SetLightingValuesMenu();
        }
        TakeOff();
        CurrentAccessory = worn;
        currentAccessoryType = accessory;
    }

    private void TakeOff()
    {
        if (CurrentAccessory != null) CurrentAccessory.RemoveNow();
        CurrentAccessory = null;
        currentAccessoryType = AccessoryType.None;
    }

    /// <summary>Hangs a thing on the character, whose places for it are turned the other way.</summary>
    private static void Hang(Node thing, Node? place)
    {
        thing.SetParent(place);
        thing.ResetLocalTransform();
        thing.Turn(HungTurn);
    }

    /// <summary>Stops an accessory that is still on its way: it would be hung on a model that goes.</summary>
    public void CharacterAppearanceAboutToChange()
    {
        Routines.Shared.Kill(accessoryLoaderHandle);
        accessoryLoaderHandle = default;
    }

    public void SetItemHighJumpEnabled(bool enabled)
    {
        Show(ItemHighJumpLeft.Live()?.Node, enabled);
        Show(ItemHighJumpRight.Live()?.Node, enabled);
        if (ActiveController != null) ActiveController.SetHighJumpStatus(enabled);
    }
}
