namespace Game;

/// <summary>A character's entry in a list. A hand can point at its button for a while.</summary>
public sealed class CharacterTemplate : Component
{
    /// <summary>Covers an entry that is still a secret.</summary>
    public UiRect? HiddenBonusObject;
    public UiText? BonusText;
    public InputListener CharacterButton = null!;
    public InputListener CharacterSelectButton = null!;
    public Image CharacterSelectButtonImage = null!;
    public UiText CharacterSelectButtonText = null!;
    public InputListener UnlockButton = null!;
    /// <summary>Tells the price, or what unlocks the character otherwise.</summary>
    public InputListener NotEnoughCoinsButton = null!;
    public UiText NotEnoughCoinsText = null!;
    public Image NotEnoughCurrencyImage = null!;
    public Image CharacterImage = null!;
    public Image SelectedImage = null!;
    public UiText CharacterSelectedText = null!;
    public Image CharacterNotificationIcon = null!;
    public Image NewStamp = null!;
    public ClipPlayer? EnvelopeOpenAnimation;
    /// <summary>Where the hand points, and by its turn from where.</summary>
    public UiRect? SelectButtonClickNotificationHolder;
    /// <summary>Seconds until the hand leaves; 0 lets it stay.</summary>
    public float ClickNotificationVisibleTime;
    public ClipPlayer? CharacterSelectedAnimation;

    public CharacterType character { get; set; }
    public bool ComingSoonCharacter { get; set; }
    public bool BonusOpening { get; set; }
    /// <summary>The hand.</summary>
    public Node? ClickNotification { get; set; }
    public bool ClickNotificationActiveOrLoading { get; set; }

    private float clickNotificationTimeLeft;

    /// <summary>Reads the argument of an entry's buttons: the number of its character.</summary>
    public static bool TryRead(string? arg, out CharacterType character)
    {
        bool isNumber = int.TryParse(arg, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number);
        character = (CharacterType)number;
        return isNumber && number is > (int)CharacterType.None and < (int)CharacterType.COUNT;
    }

    public void SetClickNotificationTransform(Node hand)
    {
        ClickNotification = hand;
        clickNotificationTimeLeft = ClickNotificationVisibleTime;
    }

    /// <summary>Takes the hand away.</summary>
    public void ClickNotificationDestoyed()
    {
        Tools.Destroy(ClickNotification);
        ClickNotification = null;
        ClickNotificationActiveOrLoading = false;
    }

    protected override void OnLate()
    {
        if (ClickNotification == null || SelectButtonClickNotificationHolder == null) return;
        ClickNotification.Position = SelectButtonClickNotificationHolder.Node.Position;
        ClickNotification.Rotation = SelectButtonClickNotificationHolder.Node.Rotation;
        if (clickNotificationTimeLeft <= 0) return;
        clickNotificationTimeLeft -= Time.Delta;
        if (clickNotificationTimeLeft <= 0) HideClickNotification(ClickNotification);
    }

    private void HideClickNotification(Node hand)
    {
        if (hand.Get<Animator>().Live() is not Animator animator)
        {
            ClickNotificationDestoyed();
            return;
        }
        animator.SetTrigger("Disappear");
        Delay(nameof(ClickNotificationDestoyed), Tools.GetAnimationClipLength(animator, "tutorial_hand_Click-Here_Disappear"));
    }
}
