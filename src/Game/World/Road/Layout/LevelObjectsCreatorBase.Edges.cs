namespace Varnel.Base;

public partial class LevelObjectsCreatorBase
{
    private const float PieceLength = 0.5f;

    /// <summary>What rounding does to lengths on the grid stays far below this.</summary>
    private const float Rounding = 1e-3f;
}
