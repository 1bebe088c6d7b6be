namespace Game;

/// <summary>The characters that stand in the menu.</summary>
public sealed partial class MenuCharController : Component
{
    /// <summary>Seconds between two little gestures of the front character.</summary>
    public float FidgetAnimTime;
    /// <summary>The front slot comes first; a character is the first child of its slot.</summary>
    public Animator[] characterTeleportSlots = [];

    public List<MainCharacterController>? charModels { get; set; }
    public CharacterType singleRunBonusChar { get; set; }
    public Node? playerInstance => NotYet.Answer<Node?>(null);
    /// <summary>No character is on its way.</summary>
    public bool AllowInput => NotYet.Answer<bool>(true);

    public void LoadMenuCharacter() => NotYet.Say();
    public void PopulateCharacters() => NotYet.Say();
    public void ResetCharacters() => NotYet.Say();
    public void PlayEntranceAnims() => NotYet.Say();
    public void SwapPositions(CharacterType char1, CharacterType char2, bool startRunAfterSwap) => NotYet.Say();
    public void CancelSwap() => NotYet.Say();
    public void CancelEntranceAnims() => NotYet.Say();
    public MainCharacterController? GetCharacter(CharacterType character) => NotYet.Answer<MainCharacterController?>(null);
    public int GetCharacterID(CharacterType character) => NotYet.Answer<int>(-1);
    public Animator? GetCharacterTeleporter(CharacterType character) => NotYet.Answer<Animator?>(null);
    public bool CharacterInBackground(CharacterType character) => NotYet.Answer(false);
    public bool IsSlotOccupied(int slot) => NotYet.Answer(false);
    public int GetFirstUnoccupiedSlotID() => NotYet.Answer<int>(-1);
    public void SetCharacterPlayerPlayFidget() => NotYet.Say();
    public void TryEnableCharacterButtons(bool enable) => NotYet.Say();
    public EffectPlayer? PlayMenuEffect(EffectId effect, Vector3 position) => NotYet.Answer<EffectPlayer?>(null);
}
