namespace Game;

// The character is lent by the menu while the panel is open, and counts as the player's meanwhile.
public sealed partial class UiCanvas_SingleRunUnlock
{
    private Node? savedModelParent;
    private bool hasModel;

    private void TakeModel()
    {
        ReturnToOriginalParent();
        // A character who does not stand in the menu takes the place of the player's own.
        LayerIds.PlayerTransform = FindModel(character).Live() is Node model ? model
            : LevelController.InstantiatePlayer(character, AccessoryType.None, asPlayer: true);
        savedModelParent = LayerIds.PlayerTransform.Parent;
        Stage.Show(LayerIds.PlayerTransform);
        hasModel = true;
    }

    /// <summary>Gives the model back to the menu.</summary>
    public void ReturnToOriginalParent()
    {
        if (!hasModel || LayerIds.PlayerTransform.Live() is not Node model) return;
        hasModel = false;
        Stage.Close();
        model.SetParent(savedModelParent, keepWorld: false);
        model.ResetLocalTransform();
    }

    public override void OnCloseStarted()
    {
        ReturnToOriginalParent();
        CharacterType selected = Data.SelectedCharacter;
        if (FindModel(selected).Live() is Node model) LayerIds.PlayerTransform = model;
        else if (selected != character) LevelController.InstantiatePlayer(selected, AccessoryType.None, asPlayer: true);
        Stage.Close();
    }

    private static Node? FindModel(CharacterType wanted) => Menu.Live()?.GetCharacter(wanted).Live()?.Node;
}
