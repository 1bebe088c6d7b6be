namespace Game;

// Who stands where.
public sealed partial class MenuCharController
{
    /// <summary>Places the player's character, and with a new one all others.</summary>
    public void LoadMenuCharacter()
    {
        bool isNew = LayerIds.PlayerTransform == null;
        playerInstance = GetPlayer();
        // Who is still on his way arrives by himself.
        if (AllowInput) playerInstance.ResetLocalTransform();
        if (isNew) PopulateCharacters();
    }

    public void PopulateCharacters()
    {
        if (charModels is [var front, ..] && front != null) return;
        // What stands behind a player who is gone came with him.
        RemoveOthers();
        DataHandler data = DataHandler.instance!;
        GeneralConfigsAsset configs = ResLoad.instance!.generalConfigsAsset;
        Node player = GetPlayer();
        charModels = new(characterTeleportSlots.Length);
        Place(player.Get<MainCharacterController>()!, characterTeleportSlots[0]);
        // Begins the time of a limited offer.
        configs.GetOfferForPlacement(IAPPlacement.MenuBackgroundCharacter, onlyAvailable: true, orSubscription: true);

        List<CharacterType> candidates = [];
        for (CharacterType character = CharacterType.Korvel; character < CharacterType.COUNT; character++)
            if (character != data.SelectedCharacter && data.IsCharacterAvailable(character)
                && ResLoad.instance.characterInfoAsset.GetCharacterInfo(character).characterModelAsset.Live()?.model != null
                && data.GetCompletedMissionsCount() >= configs.characterUnlocks.unlockValues[(int)character - 1].RunsToGetIntoPool)
                candidates.Add(character);
        while (candidates.Count > 0 && GetFirstUnoccupiedSlotID() is >= 0 and var slot)
        {
            int drawn = Rng.Shared.Range(0, candidates.Count);
            SpawnBackgroundCharacter(candidates[drawn], characterTeleportSlots[slot]);
            candidates.RemoveAt(drawn);
        }
        singleRunBonusChar = data.HasNoAds || charModels.Count < 2 ? CharacterType.None
            : charModels[Rng.Shared.Range(1, charModels.Count)].currentCharacter;
        PlayEntranceAnims();
    }

    /// <summary>Places everybody anew, behind the player's character as it is now.</summary>
    public void ResetCharacters()
    {
        CancelSwap();
        CancelEntranceAnims();
        RemoveOthers();
        Log.Info("PopulateCharacters=========================");
        PopulateCharacters();
        RefreshCharacterButtons();
    }

    /// <summary>Lets a character take the front place at once, while nobody looks.</summary>
    public void PlaceInFront(CharacterType character)
    {
        int index = GetCharacterID(character);
        if (index <= 0) return;
        SlowMotionController.SwapChildren(characterTeleportSlots[0].Node, charModels![index].Node.Parent!, keepWorld: false);
        (charModels[0], charModels[index]) = (charModels[index], charModels[0]);
    }

    private static Node GetPlayer() =>
        LayerIds.PlayerTransform.Live() ?? LevelController.InstantiatePlayer(CharacterType.None, AccessoryType.COUNT, asPlayer: true);

    private void SpawnBackgroundCharacter(CharacterType character, Animator slot)
    {
        Node model = LevelController.InstantiatePlayer(character, AccessoryType.COUNT, asPlayer: false);
        // Only the player's view point says from where the world is looked at.
        model.Get<ViewPoint>()!.Enabled = false;
        Place(model.Get<MainCharacterController>()!, slot);
    }

    /// <summary>Puts a character into a slot, where he stays invisible until he arrives.</summary>
    private void Place(MainCharacterController character, Animator slot)
    {
        charModels!.Add(character);
        character.Node.SetParent(slot.Node, keepWorld: false);
        character.Node.ResetLocalTransform();
        character.Node.LocalScale = Vector3.Zero;
        character.DisableShadow();
        character.Shadow!.Position = character.Node.Position;
    }

    private void RemoveOthers()
    {
        foreach (MainCharacterController character in charModels ?? [])
        {
            if (character == null || character.Node == LayerIds.PlayerTransform) continue;
            Tools.Destroy(character.Shadow);
            character.Node.RemoveNow();
        }
        charModels = null;
    }
}
