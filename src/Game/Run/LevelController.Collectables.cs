/*
 * Keeps the pools, spawn limits and coin materials for things the player collects, next to the
 * calls that spawn, move, turn and hide them.
 */
namespace Game;

public sealed partial class LevelController
{
    public Dictionary<LaneObjectType, ObjectPool> DictObjectPools { get; set; } = [];
    public PowerupSpawnLimit[] PowerupSpawnLimits { get; set; } = [];
    public Material? CoinMaterial { get; set; }
    public Material? CoinMaterial10x { get; set; }
    public Texture? DefaultCoinTex { get; set; }
    /// <summary>Seconds into the coins' turn.</summary>
    public float CoinMaterialAnimationElapsed { get; set; }
    /// <summary>
    /// Looked up once, when the class is initialised, so that setting the shader value needs no
    /// search by name.
    /// </summary>
    public static int BillboardFlipbook_AnimationElapsedId { get; } = Shader.Id("_AnimationElapsed");

    public void SpawnCoinsFromObject(int amount, Node source) => NotYet.Say();
    /// <summary>
    /// Reads only the node of the coin, which must therefore exist; target, speed and correctTarget
    /// don't reach the new object.
    /// </summary>
    public LaneObjectMoveTowards FlyCoinToPosition(LaneObject coin, Vector3 target, float speed, bool correctTarget) =>
        NotYet.Answer<LaneObjectMoveTowards>(new(coin.Node));
    public void RotateAllCollectables() => NotYet.Say();
    public void CheckLettersFromBlocks(LaneObject collected) => NotYet.Say();
    public void CheckHidableCollectablesVisibility(Node? excluded) => NotYet.Say();
    public void ResetPowerUpLimits() => NotYet.Say();
}
