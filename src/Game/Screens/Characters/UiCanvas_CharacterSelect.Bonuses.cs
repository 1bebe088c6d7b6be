namespace Game;

// Envelopes with bonuses, and the hand that points at who can be chosen.
public sealed partial class UiCanvas_CharacterSelect
{
    private const string OpeningClip = "character_bonus_letter_Open";

    /// <summary>The bonuses outlive the screen: what has been opened or granted stays so until a run has been counted.</summary>
    private BonusCharacterSet? bonusSet => Main.instance!.BonusSet(missionType);

    public bool IsBonusCharacterUnlockedForTheRun(CharacterType character) =>
        bonusSet is { } set && Array.Find(set.BonusCharacters, entry => entry.BonusCharacter == character).CharacterUnlockedForRun;

    private bool IsBonusCharacter(CharacterType character) =>
        bonusSet is { } set && Array.Exists(set.BonusCharacters, entry => entry.BonusCharacter == character);

    /// <summary>Opens the envelope of one entry, by its place, or those of all.</summary>
    public void OpenRuntimeBonus(string? index, bool all)
    {
        int count = BonusCharactersLayout.Node.ChildCount;
        if (all)
            for (int i = 0; i < count; i++) OpenEnvelope(i);
        else if (int.TryParse(index, NumberStyles.Integer, CultureInfo.InvariantCulture, out int one) && (uint)one < (uint)count)
            OpenEnvelope(one);
    }

    private void OpenEnvelope(int index)
    {
        CharacterTemplate entry = BonusCharactersLayout.Node.Child(index).Get<CharacterTemplate>()!;
        ref BonusCharacterEntry drawn = ref bonusSet!.BonusCharacters[index];
        if (drawn.Open) return;
        drawn.Open = true;
        Play(SoundEffectId.Open);
        if (entry.EnvelopeOpenAnimation.Live() is ClipPlayer animation && animation.HasClip(OpeningClip))
        {
            animation.Play(OpeningClip);
            entry.BonusOpening = true;
            Routines.Shared.Run(ShowWhenOpened(entry, index, (float)animation.Duration));
        }
        else ShowBonus(entry, index);
    }

    private IEnumerator<Wait> ShowWhenOpened(CharacterTemplate entry, int index, float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (this == null || isClosing) yield break;
        entry.BonusOpening = false;
        ShowBonus(entry, index);
    }

    private void ShowBonus(CharacterTemplate entry, int index)
    {
        entry.BonusText!.Text = Main.instance!.GetBonusText(missionType, index);
        if (entry.BonusOpening) return;
        entry.HiddenBonusObject!.Node.Active = false;
        entry.BonusText.Node.Active = true;
    }

    /// <summary>Points at a bonus character who can be chosen; only where there is none, at one of the others.</summary>
    public void RunClicked_CharacterNotSelected()
    {
        foreach (UiRect layout in (ReadOnlySpan<UiRect>)[BonusCharactersLayout, AllCharactersLayout])
        {
            bool hasChoice = false;
            foreach (CharacterTemplate entry in EntriesIn(layout))
            {
                if (entry.SelectButtonClickNotificationHolder == null || !Data.IsCharacterUnlocked(entry.character)) continue;
                hasChoice = true;
                if (entry.ClickNotificationActiveOrLoading) continue;
                PointAt(entry);
                return;
            }
            if (hasChoice) return;
        }
    }

    private void PointAt(CharacterTemplate entry)
    {
        entry.ClickNotificationActiveOrLoading = true;
        // At the right edge the hand comes from the other side.
        Vector3 scale = new(entry.Node.SiblingIndex % 3 == 2 ? -1 : 1, 1, 1);
        ClickHint.Show(Node, scale, entry.SetClickNotificationTransform);
    }
}
