namespace Varnel.Base;

public partial class LevelObjectsCreatorBase
{
    private const float PieceLength = 0.5f;

    /// <summary>What rounding does to lengths on the grid stays far below this.</summary>
    private const float Rounding = 1e-3f;

    /// <summary>
    /// Places a piece every half unit along a closed outline, and corners where it turns. A corner reaches over the piece behind
    /// it. Straight pieces on points of the outline are added to the list. Ends at the first piece that has no template.
    /// </summary>
    public static void CreateAreaMassFromGridPoints(IReadOnlyList<Vector3> outline, Node parent, List<Node> made)
    {
        bool skip = true;
        for (int i = 0; i < outline.Count; i++)
        {
            Vector3 start = outline[i], end = outline[(i + 1) % outline.Count], next = outline[(i + 2) % outline.Count];
            float length = Vector3.Distance(start, end);
            Vector3 direction = (end - start) / length;
            for (float along = PieceLength; along <= length + Rounding; along += PieceLength)
            {
                if (skip)
                {
                    skip = false;
                    continue;
                }
                Vector3 position = start + direction * along;
                bool isPoint = MathF.Abs(along - length) <= Rounding;
                Vector3 bend = isPoint ? Vector3.Cross(direction, next - position) : default;
                skip = bend.Length() > Rounding;
                GlobalType type = !skip ? GlobalType.Water_Straight
                    : bend.Y < 0 ? GlobalType.Water_OuterCorner : GlobalType.Water_InnerCorner;
                if (AreaMassDecorativeObjects.GetValueOrDefault(type).Live() is not { } template) return;
                Node piece = template.Copy(position, MathX.LookRotation(direction, Vector3.UnitY), parent);
                if (type == GlobalType.Water_InnerCorner) piece.Turn(new Vector3(0, 90, 0));
                if (isPoint && !skip) made.Add(piece);
            }
        }
    }
}
