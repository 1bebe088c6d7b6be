/*
 * Runs the buttons over the menu's characters. Button i belongs to slot i of charModels, and slot
 * 0 is treated as the front one. SetCharacterButtonsArgs writes the character of a slot into its
 * button as a number, and CharacterClicked reads it back from there, so the arguments must be
 * renewed when characters change places. EnableCharacterButtons decides which buttons are there
 * and what their labels say.
 */
namespace Game;

// The buttons that lie over the characters of the scene.
public sealed partial class UiCanvas_Home
{
    /// <summary>One for each of the menu's slots, in their order.</summary>
    public InputListener[] characterButtons = [];

    /// <summary>The front character opens his own screen, another one that is the player's comes to the front.</summary>
    public void CharacterClicked(string? arg)
    {
        // While a panel is loading clicks are dropped, so a second tap can't open another one.
        if (!CharacterTemplate.TryRead(arg, out CharacterType character) || Panels.loadingPanelsCount > 0) return;
        // The selected character leads to his upgrades. Another one is swapped in if he is
        // unlocked, isn't the bonus character and has None in CopyValuesFrom. All others lead to
        // the single run screen.
        if (character == Data.SelectedCharacter)
            Panels.ShowGuiPanelAsync(PanelId.UiCanvas_CharacterUpgrade,
                UiCanvas_CharacterUpgrade.GetArgs((int)character, (int)panelType, 0));
        else if (ResLoad.instance!.characterInfoAsset.GetCharacterInfo(character).CopyValuesFrom == CharacterType.None
            && character != Characters.singleRunBonusChar && Data.IsCharacterUnlocked(character))
            PerformCharacterSwap(character, Data.SelectedCharacter, startRunAfterSwap: false);
        else Panels.ShowGuiPanelAsync(PanelId.UiCanvas_SingleRunUnlock,
            UiCanvas_SingleRunUnlock.GetArgs((int)panelType, 0, (int)character));
    }

    public void PerformCharacterSwap(CharacterType newCharacter, CharacterType oldCharacter, bool startRunAfterSwap)
    {
        Characters.SwapPositions(newCharacter, oldCharacter, startRunAfterSwap);
        // The new character needs a model in the menu, as the result is used at once.
        LayerIds.PlayerTransform = Characters.GetCharacter(newCharacter)!.Node;
        Data.SelectedCharacter = newCharacter;
        SetCharacterButtonsArgs();
    }

    /// <summary>Each button stands for whoever is behind it.</summary>
    public void SetCharacterButtonsArgs()
    {
        for (int i = 0; i < characterButtons.Length; i++) characterButtons[i].SetArg1(ByteOrderUtil.IntToText((int)CharacterAt(i)));
        CharacterButton.SetArg1(ByteOrderUtil.IntToText((int)CharacterAt(0)));
    }

    public void EnableCharacterButtons(bool enable)
    {
        for (int i = 0; i < characterButtons.Length; i++)
        {
            CharacterType character = CharacterAt(i);
            // An empty slot, or one beyond the models, counts as None and hides its button.
            characterButtons[i].Node.Active = enable && character != CharacterType.None;
            if (!characterButtons[i].Node.Active) continue;
            if (i == 0) SetCharacterButtonText(show: true, isSelected: true, LocalizationTable.Get(TextId.txt_selected), "", i);
            else if (character == Characters.singleRunBonusChar)
                SetCharacterButtonText(show: true, isSelected: false, LocalizationTable.Get(TextId.txt_run_and_get),
                    NumberText.Plus(Configs.singleRunBonusCoins), i);
            else SetCharacterButtonText(show: false, isSelected: false, "", "", i);
        }
        if (!HasOffer(IAPPlacement.MenuBackgroundCharacter)) BGCharacterOfferButton.Node.Active = false;
    }

    /// <summary>The front character's label is the first one, what a bonus brings stands in the two others.</summary>
    public void SetCharacterButtonText(bool show, bool isSelected, string text, string secondText, int buttonIndex)
    {
        // For the front character label 0 has the text and the others are hidden. For the bonus
        // character label 0 is hidden, label 1 has the invitation and label 2 the coins. With show
        // false and isSelected false all three are hidden.
        Node button = characterButtons[buttonIndex].Node;
        SetLabel(button, index: 0, isSelected, show ? text : null);
        SetLabel(button, 1, show && !isSelected, text);
        SetLabel(button, 2, show && !isSelected, secondText);
    }

    private static void SetLabel(Node button, int index, bool visible, string? text)
    {
        // A button may have fewer labels; a missing one is passed over. Inactive ones must be
        // found as well, or a hidden label could not come back.
        if (index >= button.ChildCount || button.Child(index).GetBelow<UiText>(inactive: true).Live() is not { } label) return;
        button.Child(index).Active = visible;
        if (visible && text is not null) label.Text = text;
    }

    private static CharacterType CharacterAt(int slot) =>
        Characters.charModels is { } models && slot < models.Count ? models[slot].currentCharacter : CharacterType.None;
}
