/*
 * Passes questions about coins, letters and other collectables on to the blocks of the road. The
 * loops go over ActiveBlocks, where a promise may have no live block, and leave such entries out.
 * Each block then deals with its own objects, while the pools, spawn limits and coin materials are
 * held here as shared state.
 */
namespace Game;

public sealed partial class LevelController
{
    public Dictionary<LaneObjectType, ObjectPool> DictObjectPools { get; set; } = [];
    public PowerupSpawnLimit[] PowerupSpawnLimits { get; set; } = [];
    public Material? CoinMaterial { get; set; }
    public Material? CoinMaterial10x { get; set; }
    public Texture? DefaultCoinTex { get; set; }
    /// <summary>Seconds since the coins began their present turn.</summary>
    public float CoinMaterialAnimationElapsed { get; set; }
    public static int BillboardFlipbook_AnimationElapsedId { get; } = Shader.Id("_AnimationElapsed");

    /// <summary>Sets the collectables ahead upright again after the road has turned.</summary>
    public void RotateAllCollectables()
    {
        float player = MainCharacterController.MyTransform.Position.Z;
        // Compares the start of a block with the player's z, so a block he is already on is left
        // out: at z 130, one starting at 120 is skipped and one at 150 is turned.
        foreach (BlockPromise promise in ActiveBlocks)
            if (promise.Block.Live() is { } block && block.Node.Position.Z >= player) block.RotateCollectables();
    }

    public void CheckLettersFromBlocks(LaneObject collected)
    {
        List<char> letters = energyController.lettersLeft;
        if (letters.Count == 0) return;
        foreach (BlockPromise promise in ActiveBlocks) promise.Block.Live()?.CheckAlreadyCollectedLetters(letters, collected);
    }

    public void CheckHidableCollectablesVisibility(Node? excluded)
    {
        foreach (BlockPromise promise in ActiveBlocks) promise.Block.Live()?.ChangeHidableCollectablesVisibility(excluded);
    }

    /// <summary>Lets power-ups of all groups come at once: so a new site begins.</summary>
    public void ResetPowerUpLimits() => Array.Fill(PowerupSpawnLimits, new PowerupSpawnLimit
    {
        LimitWorldPosZ = float.NegativeInfinity, LastSpawnWorldPosZ = LayerIds.PlayerTransform!.Position.Z,
    });
}
