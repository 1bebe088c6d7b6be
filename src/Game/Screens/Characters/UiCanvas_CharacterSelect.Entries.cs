/*
 * Fills the two layouts of the character screen with copies of templates and keeps what they show
 * in step with the player's data. The building methods run first and put one entry per character
 * into a layout. Refresh then walks the children, again after each change, and switches marks,
 * buttons and notices. In the bonus layout a child's place is also its index in bonusSet, so
 * nothing else may be added there and the order must stay.
 */
namespace Game;

// The entries, built anew at each opening, and what they show.
public sealed partial class UiCanvas_CharacterSelect
{
    private void BuildBonusCharacters()
    {
        // Comes before bonusSet is read here and in BuildOtherCharacters, so that both go by the
        // same set.
        Main.instance!.CheckBonusCharacters(missionType);
        foreach (BonusCharacterEntry drawn in bonusSet?.BonusCharacters ?? [])
        {
            // Characters that were drawn stand before the empty places.
            if (drawn.BonusCharacter == CharacterType.None) return;
            // Counted before the copy is added: the first entry finds no children and gets 0,
            // which is its place in BonusCharacters.
            int index = BonusCharactersLayout.Node.ChildCount;
            CharacterTemplate entry = AddEntry(BonusCharacterTemplate, BonusCharactersLayout, drawn.BonusCharacter);
            entry.HiddenBonusObject!.Node.Get<InputListener>()!.SetArg1(ByteOrderUtil.IntToText(index));
            // Neither owned nor lent for the run. The button turns green only if coins buy the
            // character and there are enough of them.
            if (!Data.IsCharacterUnlocked(drawn.BonusCharacter) && !drawn.CharacterUnlockedForRun)
            {
                entry.NewStamp.Node.Active = true;
                entry.CharacterSelectButtonText.Node.Get<LocalizationUIElement>()!.id = TextId.txt_unlock;
                if (Characters.GetUnlockType(drawn.BonusCharacter) == UnlockType.Coins
                    && Data.CurrentCoinAmount >= Characters.GetUnlockPrice(drawn.BonusCharacter)) Highlight(entry);
            }
            entry.Node.Active = true;
        }
    }

    private void BuildOtherCharacters()
    {
        // Characters are numbered from 1, so the last number equals the array's length: with 12 of
        // them the loop goes from 1 to 12. Those in the bonus layout are left out, or they would
        // appear twice.
        for (CharacterType character = CharacterType.None + 1; (int)character <= Characters.Characters.Length; character++)
            if (!IsBonusCharacter(character)) AddEntry(CharacterTemplate, AllCharactersLayout, character).Node.Active = true;
        foreach (Sprite picture in ComingSoonCharacters)
        {
            CharacterTemplate entry = CharacterComingSoonTemplate.Node.Copy(AllCharactersLayout.Node).Get<CharacterTemplate>()!;
            entry.CharacterImage.Sprite = picture;
            // Makes Refresh pass over this entry, which stands for no character the data could be
            // asked about.
            entry.ComingSoonCharacter = true;
            entry.CharacterButton.Enabled = entry.Enabled = false;
            entry.Node.Active = true;
        }
    }

    /// <summary>
    /// The copy is returned before it is activated, so that the caller can finish its own changes
    /// first. All four buttons carry the same number, which the click methods read back with
    /// CharacterTemplate.TryRead.
    /// </summary>
    private static CharacterTemplate AddEntry(CharacterTemplate template, UiRect layout, CharacterType character)
    {
        CharacterTemplate entry = template.Node.Copy(layout.Node).Get<CharacterTemplate>()!;
        entry.character = character;
        string number = ByteOrderUtil.IntToText((int)character);
        entry.CharacterButton.SetArg1(number);
        entry.CharacterSelectButton.SetArg1(number);
        entry.UnlockButton.SetArg1(number);
        entry.NotEnoughCoinsButton.SetArg1(number);
        if (Characters.GetCharacterIconAsync(character) is { } picture)
            ResLoad.instance!.myJobQueue.AddJob(new ApplySpriteJob(picture, entry.CharacterImage, spriteRenderer: null,
                entry.CharacterImage.Node),
                afterCurrent: false);
        return entry;
    }

    /// <summary>Shows what the player can do with each character now.</summary>
    private void Refresh(bool animate)
    {
        bool somebodyIsChosen = false;
        int index = 0;
        foreach (CharacterTemplate entry in EntriesIn(BonusCharactersLayout))
        {
            // The operator calls ShowChosen even after somebody was found; with a short-circuiting
            // one, later entries would keep an old mark.
            somebodyIsChosen |= ShowChosen(entry, animate);
            // Stays on for a locked character too, because the click then leads to the single-run
            // unlock.
            entry.CharacterSelectButton.Node.Active = true;
            if (bonusSet!.BonusCharacters[index].Open) ShowBonus(entry, index);
            ShowStuntNotice(entry);
            index++;
        }
        foreach (CharacterTemplate entry in EntriesIn(AllCharactersLayout))
        {
            if (entry.ComingSoonCharacter) continue;
            bool isUnlocked = Data.IsCharacterUnlocked(entry.character);
            somebodyIsChosen |= ShowChosen(entry, animate);
            entry.CharacterSelectedText.Node.Active = false;
            entry.CharacterSelectButton.Node.Active = isUnlocked;
            // Both go off first, as ShowWayToUnlock only switches on, and at most one of them.
            entry.UnlockButton.Node.Active = entry.NotEnoughCoinsButton.Node.Active = false;
            if (isUnlocked) ShowStuntNotice(entry);
            else ShowWayToUnlock(entry);
        }
        // The choice is made: now everybody may see what it was between.
        if (somebodyIsChosen) OpenRuntimeBonus(index: null, all: true);
        FitHeight(AllCharactersLayout);
    }

    /// <summary>
    /// The selected character in the data is not enough: before a choice on this screen it would
    /// mark somebody the player has not picked here.
    /// </summary>
    private static bool ShowChosen(CharacterTemplate entry, bool animate)
    {
        bool isChosen = characterSelected && entry.character == Data.SelectedCharacter;
        entry.SelectedImage.Node.Active = isChosen;
        if (isChosen && animate) entry.CharacterSelectedAnimation.Live()?.Play();
        return isChosen;
    }

    /// <summary>
    /// Coins that reach the price, even exactly, give the unlock button. Otherwise the other button
    /// tells what is missing, and without a text neither is shown.
    /// </summary>
    private static void ShowWayToUnlock(CharacterTemplate entry)
    {
        bool costsCoins = Characters.GetUnlockType(entry.character) == UnlockType.Coins;
        if (costsCoins && Data.CurrentCoinAmount >= Characters.GetUnlockPrice(entry.character))
        {
            entry.UnlockButton.Node.Active = true;
            return;
        }
        if (Characters.GetUnlockText(entry.character) is not { } text) return;
        entry.NotEnoughCoinsText.Text = text;
        entry.NotEnoughCoinsText.Align = costsCoins ? TextAlign.Right : TextAlign.Centre;
        entry.NotEnoughCurrencyImage.Node.Active = costsCoins;
        entry.NotEnoughCoinsButton.Node.Active = true;
    }

    /// <summary>Once there, the notice stays until the entries are built anew.</summary>
    private void ShowStuntNotice(CharacterTemplate entry)
    {
        if (!Data.IsStuntsAvailable || !Data.IsCharacterUnlocked(entry.character) || !Data.CanPayForStunt(entry.character)) return;
        entry.CharacterNotificationIcon.Node.Active = true;
        Highlight(entry);
    }

    private void Highlight(CharacterTemplate entry) => entry.CharacterSelectButtonImage.Sprite = GreenCharacterButtonSprite;

    private static void FitHeight(UiRect layout)
    {
        GridLayout grid = layout.Node.Get<GridLayout>()!;
        // Rounds up: 10 entries in 3 columns give (10 + 2) / 3 = 4 rows. An empty layout gives 0
        // and keeps its size.
        int rows = (layout.Node.ChildCount + grid.Columns - 1) / grid.Columns;
        if (rows > 0) layout.SizeDelta = layout.SizeDelta with { Y = (grid.Cell.Y + grid.Spacing.Y) * rows };
    }

    /// <summary>
    /// Reads the children while it is being enumerated, in their order, so do not add or remove any
    /// inside such a loop. Each child must carry a CharacterTemplate.
    /// </summary>
    private static IEnumerable<CharacterTemplate> EntriesIn(UiRect layout)
    {
        for (int i = 0; i < layout.Node.ChildCount; i++) yield return layout.Node.Child(i).Get<CharacterTemplate>()!;
    }
}
