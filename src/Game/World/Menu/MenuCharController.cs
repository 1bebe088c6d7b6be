namespace Game;

/// <summary>The characters that stand in the menu: the player's own one in front, others behind him.</summary>
/// <remarks>
/// Places: who stands where.<br/>
/// Travel: how characters come, change places and leave.<br/>
/// Effects: the effects of their travels.<br/>
/// Panels (in Screens): the home screen's buttons, and a run with another character.
/// </remarks>
public sealed partial class MenuCharController : Component
{
    private static readonly int FidgetId = Animator.Id("Fidget");

    /// <summary>Seconds between two little gestures of the front character.</summary>
    public float FidgetAnimTime;
    /// <summary>The front slot comes first; a character is the first child of its slot.</summary>
    public Animator[] characterTeleportSlots = [];

    // The first gesture comes soon.
    private float fidgetTimer = 5;

    /// <summary>The player's character comes first. Null until they have been placed.</summary>
    public List<MainCharacterController>? charModels { get; private set; }
    /// <summary>Who is offered for a single run with a bonus.</summary>
    public CharacterType singleRunBonusChar { get; private set; }
    public Node? playerInstance { get; private set; }
    /// <summary>No character is on its way.</summary>
    public bool AllowInput => !entranceAnimsHandle.IsRunning && !swapHandle.IsRunning;

    private static GUIPanels Panels => GUIPanels.instance!;

    public MainCharacterController? GetCharacter(CharacterType character) =>
        GetCharacterID(character) is >= 0 and var index ? charModels![index] : null;

    /// <summary>The place in <see cref="charModels"/>, or −1.</summary>
    public int GetCharacterID(CharacterType character)
    {
        for (int i = 0; i < charModels?.Count; i++)
            if (charModels[i] != null && charModels[i].currentCharacter == character) return i;
        return -1;
    }

    /// <summary>The slot in which the character stands.</summary>
    public Animator? GetCharacterTeleporter(CharacterType character) =>
        GetCharacter(character).Live()?.Node.Parent.Live()?.Get<Animator>();

    public bool CharacterInBackground(CharacterType character)
    {
        for (int i = 1; i < charModels?.Count; i++)
            if (charModels[i] != null && charModels[i].currentCharacter == character) return true;
        return false;
    }

    public bool IsSlotOccupied(int slot) => characterTeleportSlots[slot].Node.ChildCount > 0;

    /// <summary>The first free slot behind the front one, or −1.</summary>
    public int GetFirstUnoccupiedSlotID()
    {
        for (int i = 1; i < characterTeleportSlots.Length; i++)
            if (!IsSlotOccupied(i)) return i;
        return -1;
    }

    public void SetCharacterPlayerPlayFidget()
    {
        if (charModels is not [var front, ..] || front == null || front.MyAnimator == null) return;
        front.MyAnimator.SetTrigger(FidgetId);
        front.SetCapeTrigger(FidgetId);
    }

    // What the home screen shows of the characters, and the run that begins from there.
    public partial void TryEnableCharacterButtons(bool enable);
    private static partial void RefreshCharacterButtons();
    private static partial IEnumerable<Wait> StartRunWith(CharacterType runner);

    protected override void OnCreate()
    {
        // The last effects may still be seen when the run's scene comes.
        Node.Persistent = true;
        menuPrefabLoadHandle = Run(LoadEffects());
    }

    protected override void OnFrame()
    {
        fidgetTimer += Time.Delta;
        if (fidgetTimer < FidgetAnimTime) return;
        fidgetTimer = 0;
        SetCharacterPlayerPlayFidget();
    }

    protected override void OnDestroy()
    {
        if (MainBase.quitting) return;
        foreach (ObjectPool pool in effectPools.Values) pool.Clear();
        effectPools.Clear();
    }
}
